/*
 * Names the orders for sorting decorations; display texts are looked up by member name, so
 * renaming a member changes its key.
 */
namespace ZarnGame.Client;

public enum FacilitySortingType
{
    None = -1,
    Default = 0,
    RarityUp = 1,
    RarityDown = 2,
    canCombine = 3,
}

public static class FacilitySortingTypeExtension
{
    public static string GetDisplayString(this FacilitySortingType type, params object[] values) =>
        Localizer.GetTextOrName("FacilitySortingCategory", $"{type}", values);
}
