namespace ZarnGame.Client;

/// <summary>Advertises the package with Korrinel's outfit, when its discount begins.</summary>
public class KorrinelSkinPromotePopup : PackagePromotePopup
{
    protected override string packageName => "KorrinelSkinPackage";

    protected override Entrance FirstStep => Entrance.CutIn;
}
