/*
 * Checks that a BattleConclusionContainer keeps one item per conclusion type and that the items
 * keep their concrete classes through protobuf.
 */
using ProtoBuf;

namespace ZarnGame;

public class BattleConclusionTests
{
    [Fact]
    public void EveryKindOfItemTravels()
    {
        var container = new BattleConclusionContainer();
        // Reflection picks up new subclasses by itself; each needs a public parameterless
        // constructor. AddItem returns false for a type not yet present, and true below, where a
        // second ELO item meets the first.
        foreach (var type in typeof(BattleConclusionItemBase).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(BattleConclusionItemBase))))
            Assert.False(container.AddItem((BattleConclusionItemBase)Activator.CreateInstance(type)!));
        // One enum value has no item class, hence the minus one.
        Assert.Equal(Enum.GetValues<EBattleConclusionType>().Length - 1, container.conclusionTable.Count);
        Assert.True(container.AddItem(new BattleConclusion_ELO([EBattleConclusionParam.ELO_Normal]) { eloTable = { ["me"] = new() { afterElo = 40 } } }));
        Assert.False(container.AddItem(null));

        container.RemoveItemsNotSendToClient();
        Assert.False(container.HasType(EBattleConclusionType.LastDeck));

        var wire = new MemoryStream();
        Serializer.Serialize(wire, container);
        // Reading starts at the current position, so the stream must be rewound.
        wire.Position = 0;
        var got = Serializer.Deserialize<BattleConclusionContainer>(wire);
        Assert.All(container.conclusionTable, item => Assert.Equal(item.Value.GetType(), got.GetItem(item.Key)!.GetType()));
        var elo = Assert.IsType<BattleConclusion_ELO>(got.GetItem(EBattleConclusionType.ELO));
        Assert.Equal((40, true), (elo.eloTable["me"].afterElo, elo.conclusionParams.Contains(EBattleConclusionParam.ELO_Normal)));
    }
}
