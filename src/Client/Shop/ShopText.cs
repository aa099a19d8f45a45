namespace ZarnGame.Client;

/// <summary>The texts that the shop's screens share.</summary>
public static class ShopText
{
    public const string Category = "UIShop";

    public static string Of(string id, params object[] values) => string.Format(Localizer.GetLocalization(Category, id), values);

    /// <summary>The tables write "N/A" where a text or name is left out.</summary>
    public static bool IsSet(string? name) => name is not (null or "" or "N/A");
}
