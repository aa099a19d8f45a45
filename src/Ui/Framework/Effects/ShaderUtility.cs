using Engine;

namespace ZarnGame.Ui;

/// <summary>The two materials that pictures of the interface change between.</summary>
public static class ShaderUtility
{
    public const string _gray = "GrayUI";
    public const string _colorful = "ColorfulUI";

    public enum MaterialType
    {
        Gray,
        Colorful,
    }

    /// <summary><c>null</c> for an unknown material type.</summary>
    public static Task<Material?> GetMaterialAsync(MaterialType type) => Task.FromResult(type switch
    {
        MaterialType.Gray => MaterialLibrary.Current.Find(_gray),
        MaterialType.Colorful => MaterialLibrary.Current.Find(_colorful),
        _ => null,
    });
}
