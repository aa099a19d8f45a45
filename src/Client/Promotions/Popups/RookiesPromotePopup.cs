namespace ZarnGame.Client;

/// <summary>Advertises the cheap package for newcomers.</summary>
public class RookiesPromotePopup : PackagePromotePopup
{
    protected override string packageName => "RookieGift";

    protected override Entrance FirstStep => Entrance.Fade;
}
