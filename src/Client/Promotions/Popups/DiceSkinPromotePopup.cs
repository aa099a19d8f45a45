namespace ZarnGame.Client;

/// <summary>Advertises the luxury package, when its discount begins.</summary>
public class DiceSkinPromotePopup : PackagePromotePopup
{
    public const string Package = "ForLuxuryPackage";

    protected override string packageName => Package;

    protected override float SlideStep => 50;
}
