namespace ZarnGame;

public sealed class HistoryTests : InterfaceFixture
{
    [Fact]
    public void ABlastDoesntNameThePlayerItIsCreditedToWhoMayBeFarAway()
    {
        var entry = StaticDataGetter.Templates.Instantiate(nameof(SingleHistroyItem), Manager.Transform)!.GetComponent<SingleHistroyItem>()!;
        entry.SetData(new() { DAname = nameof(TriggerNPCDA), caster = SamplePlayers.At(0), triggerNPC = new BasicBombNPC(cardId: 1, cardLevel: 1) });
        Assert.Equal("Toy Bomb blows up", entry.describe_text.Content);
    }
}
