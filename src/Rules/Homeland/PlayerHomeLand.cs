/*
 * Sorts a layout's decorations into one list per placeable layer for display. A view is filled
 * from a layout or from a plain list, and can then be trimmed one decoration at a time. Filling,
 * removal and counting agree because the first two choose the list through LayerOf and the last
 * covers all three lists.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>One layout of a player's homeland, as it is shown. It shares its decorations with the layout.</summary>
[ProtoContract]
public class PlayerHomeLand
{
    [ProtoMember(10)] public List<PlayerUsingDecoDBEntity> floors { get; set; } = [];
    [ProtoMember(20)] public List<PlayerUsingDecoDBEntity> facilities { get; set; } = [];
    [ProtoMember(30)] public List<PlayerUsingDecoDBEntity> terrains { get; set; } = [];
    [ProtoMember(40)] public string backgroundID { get; set; } = "";
    [ProtoMember(45)] public string decoName { get; set; } = "";

    public void AbsorbFromPlayerDecoDeck(PlayerDecoDeckDBEntity deck)
    {
        backgroundID = deck.DeckBackgroundID;
        decoName = deck.DecoDeckName;
        // A new HomelandSpace tests the decorations in list order, so of two overlapping buildings
        // the first is shown and the second left out. The layout itself isn't changed.
        AbsorbFromPlayerUsingDeco(deck.DecosInDeck.FindAll(new HomelandSpace().TryTake));
    }

    /// <summary>
    /// Appends without clearing, so a second call with the same list doubles its entries. Null
    /// counts as empty.
    /// </summary>
    public void AbsorbFromPlayerUsingDeco(List<PlayerUsingDecoDBEntity>? decos)
    {
        foreach (var deco in decos ?? []) LayerOf(deco)?.Add(deco);
    }

    /// <summary>Removes one decoration of that kind from that place.</summary>
    public void RemoveOneDeco(PlayerUsingDecoDBEntity? deco)
    {
        if (deco == null || LayerOf(deco) is not { } layer) return;
        // The facing and the keys aren't compared; among equal placements the first in the list
        // goes.
        var index = layer.FindIndex(placed =>
            placed.decoID == deco.decoID
            && placed.cornerPointZarnCordX == deco.cornerPointZarnCordX
            && placed.cornerPointZarnCordY == deco.cornerPointZarnCordY);
        if (index >= 0) layer.RemoveAt(index);
    }

    public int GetUseCountByID(string decoId) => floors.Concat(terrains).Concat(facilities).Count(deco => deco.decoID == decoId);

    /// <summary><c>null</c> for backgrounds and for decorations without a table row.</summary>
    private List<PlayerUsingDecoDBEntity>? LayerOf(PlayerUsingDecoDBEntity deco) => deco.excel?.decoTypeExcel?.DecoLayerType switch
    {
        EHomelandDecoLayer.Building => facilities,
        EHomelandDecoLayer.Terrain => terrains,
        EHomelandDecoLayer.Floor => floors,
        _ => null,
    };
}
