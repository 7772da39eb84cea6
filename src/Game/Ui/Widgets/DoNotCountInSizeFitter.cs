namespace Ui;

/// <summary>Marks a node that a <see cref="ChildrenContentSizeFitter"/> passes over, with everything below it.</summary>
public class DoNotCountInSizeFitter : VhoBehaviour;
