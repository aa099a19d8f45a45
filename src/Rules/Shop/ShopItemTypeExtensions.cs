/*
 * Gives an item type its localized text, filled with the parameters, or the enum name if there is
 * no text.
 */
namespace ZarnGame;

public static class ShopItemTypeExtensions
{
    public const string Category = "ShopItemTypeCategory";

    public static string GetDisplayString(this EShopItemType type, params object[] parameters) =>
        Localizer.GetLocalization(Category, type.ToString()) is { Length: > 0 } format ? string.Format(format, parameters) : type.ToString();
}
