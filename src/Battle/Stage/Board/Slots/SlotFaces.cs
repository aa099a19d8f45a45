/*
 * Chooses a texture name from an effect's type, the wonder's owner and the running battle. Wonders
 * and shops get names that depend on the state of play, and the remaining effects take theirs from
 * the slot table.
 */
namespace ZarnGame.Battle;

/// <summary>Which texture shows what a slot does, and whose its wonder is.</summary>
public static class SlotFaces
{
    private const string Empty = "Empty";
    private const string FreeWonder = "WonderRoad";

    /// <param name="showPreEffect">A drawn slot shows the draw instead of its result.</param>
    public static string TextureOf(MapSlotEffectBase effect, WonderSundry? wonder, bool showPreEffect)
    {
        var controller = ClientBattleControllerBase.Instance;
        // An unowned or empty wonder becomes null here, so both wonder cases fall back to the free
        // road.
        var owned = wonder is { ownRace: not -1, wonderType: not EWonderType.Empty } ? wonder : null;
        // The arms are tried from the top: a shop without an image of its own, or a draw when
        // showPreEffect is false, falls through to the table.
        return effect switch
        {
            MapSlotEffect_WonderMulti => controller != null && owned != null ? $"Wonder{WonderSides.OfRace(owned.ownRace)}" : FreeWonder,
            MapSlotEffect_Wonder => controller != null && owned != null ? InDuel(controller, owned.ownRace) : FreeWonder,
            MapSlotEffect_IngredientShopBase shop when shop.ReturnTileImageName(controller) is { } image => image,
            MapSlotEffect_PreEffect when showPreEffect => controller == null ? "None" : Empty,
            _ => RowOf(effect).textureName,
        };
    }

    /// <summary>
    /// The key is the class name of the effect, so renaming an effect class needs the same change
    /// in the table; a missing row throws.
    /// </summary>
    public static MapSlotExcelEntity RowOf(MapSlotEffectBase effect) =>
        MapSlotExcelManager.Instance.GetDataByID(effect.GetType().Name) ?? throw new KeyNotFoundException($"The slot table has no row {effect.GetType().Name}");

    private static string InDuel(ClientBattleControllerBase controller, int race) => WonderSides.InDuel(controller, race) is { } side ? $"Wonder{side}" : Empty;
}
