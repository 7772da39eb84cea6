using Engine.Drawing;
using Engine.Widgets;

namespace com.Qyx.Wexa;

public enum EFieldQueryType { Name = 0, FirstName = 1, LastName = 2, Email = 3, Id = 4, Link = 5, Gender = 6, Picture = 7 }

public enum EStateLoginFacebook { None = 0, Auto = 1, Manual = 2 }

// What is known of the player's profile. Nothing fills it, since no login is connected.
public partial class SocialManager
{
    public Dictionary<string, object> _dicFacebookUserDetails = [];
    public Picture? _fbAvatarTexture;
    public string strQueryFields = "";
    public string facebookUserId = "";

    public object? GetFieldFacebook(EFieldQueryType type) => type switch
    {
        EFieldQueryType.Name => GetText("name"),
        EFieldQueryType.FirstName => GetText("first_name"),
        EFieldQueryType.LastName => GetText("last_name"),
        EFieldQueryType.Email => GetText("email"),
        EFieldQueryType.Id => GetText("id"),
        EFieldQueryType.Link => GetText("link"),
        EFieldQueryType.Gender => GetText("gender"),
        EFieldQueryType.Picture => _dicFacebookUserDetails.GetValueOrDefault("picture"),
        _ => "",
    };

    private string GetText(string key) => _dicFacebookUserDetails.GetValueOrDefault(key)?.ToString() ?? "";

    public void LoadInfoUserFacebook(Label? facebookNameText) => facebookNameText?.Text = (string)GetFieldFacebook(EFieldQueryType.Name)!;

    public void LoadAvatarFacebook(Image? facebookAvatar)
    {
        if (facebookAvatar == null || _fbAvatarTexture == null)
            return;
        facebookAvatar.Picture = _fbAvatarTexture;
        facebookAvatar.Size = new(socialSettingInfo.widthAvatarFacebook, socialSettingInfo.heightAvatarFacebook);
    }

    /// <summary>For a service that covers the game with its own windows.</summary>
    public void SetGameShown(bool isGameShown) => Clock.TimeScale = isGameShown ? 1f : 0f;
}
