/*
 * Picks a slot's texture name from its effect, the wonder on it and the battle that is running.
 * TextureOf handles wonders, shops and drawn slots itself and leaves the rest to the slot table
 * through RowOf. In a battle with sides left and right, OfDuel colours a wonder by whose it is.
 */
namespace ZarnGame;

/// <summary>Which texture shows what a slot does, and whose its wonder is.</summary>
public static class SlotFaces
{
    private const string Empty = "Empty";
    private const string FreeWonder = "WonderRoad";
    /// <summary>
    /// Indexed by race, in the same order as the sides of MultiWonderBehaviour.
    /// </summary>
    private static readonly string[] WonderOfRace = ["WonderPlayer", "WonderRival", "WonderRivalBlue", "WonderRivalYellow"];

    /// <param name="showPreEffect">A drawn slot shows the draw instead of its result.</param>
    public static string TextureOf(MapSlotEffectBase effect, WonderSundry? wonder, bool showPreEffect)
    {
        var controller = ClientBattleControllerBase.Instance;
        // A wonder with race -1 or of type Empty counts as unowned and gets the free texture.
        var owned = wonder is { ownRace: not -1, wonderType: not EWonderType.Empty } ? wonder : null;
        return effect switch
        {
            MapSlotEffect_WonderMulti => controller != null && owned != null ? WonderOfRace[owned.ownRace] : FreeWonder,
            MapSlotEffect_Wonder => controller != null && owned != null ? OfDuel(controller, owned.ownRace) : FreeWonder,
            MapSlotEffect_IngredientShopBase shop when shop.ReturnTileImageName(controller) is { } image => image,
            MapSlotEffect_PreEffect when showPreEffect => controller == null ? "None" : Empty,
            _ => RowOf(effect).textureName,
        };
    }

    /// <summary>
    /// The row's key is the effect's runtime class name, so renaming an effect class needs the same
    /// change in the table.
    /// </summary>
    public static MapSlotExcelEntity RowOf(MapSlotEffectBase effect) =>
        MapSlotExcelManager.Instance.GetDataByID(effect.GetType().Name) ?? throw new KeyNotFoundException($"The slot table has no row {effect.GetType().Name}");

    private static string OfDuel(ClientBattleControllerBase controller, int race)
    {
        // Own wonders take the player's colour whatever the race number: an own race 1 still gives
        // "WonderPlayer".
        if (controller.UseSelfAsLeftSideUI) return WonderOfRace[controller.IsOwnRace(race) ? 0 : 1];
        return race is 0 or 1 ? WonderOfRace[race] : Empty;
    }
}
