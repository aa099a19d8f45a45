namespace ZarnGame.Client;

/// <summary>Advertises the package that brings a gift for the whole union.</summary>
public class GuildSharePromotePopup : PackagePromotePopup
{
    protected override string packageName => "GuildSharePackage";

    protected override float SlideStep => 0;
}
