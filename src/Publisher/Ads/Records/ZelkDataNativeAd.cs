using Engine.Drawing;

namespace com.Qyx.Wexa;

/// <summary>What an advert in the product's own style shows.</summary>
public class ZelkDataNativeAd
{
    public string? advertiserName, socialContext, body, title, sponsored, status;
    public double star;
    public string? price, storeName;
    public Picture? callToActionButton;
    public string? callToActionText;
    public Picture? mainImg, iconAds, adChoice;
}
