namespace Core;

public partial class Main
{
    public void UpdateTaps() => throw new NotImplementedException();
    public bool IsPositionOnUi(Vector2 screenPosition) => throw new NotImplementedException();
}
