/*
 * Lists the sort orders of a collection and looks up their display text by the member's name, so
 * renaming a member changes which text is found.
 */
namespace ZarnGame;

/// <summary>What a collection is sorted by.</summary>
public enum CardSortingType
{
    None = -1,
    Default = 0,
    Level = 1,
    Cost = 2,
    RarityUp = 3,
    RarityDown = 4,
    ArenaLevel = 5,
    Pieces = 6,
    canUpgrade = 7,
}

public static class CardSortingTypeExtension
{
    private const string Category = "CardSortingCategory";

    public static string GetDisplayString(this CardSortingType sorting, params object[] paramList) =>
        Localizer.GetTextOrName(Category, sorting.ToString(), paramList);
}
