/*
 * Checks the cards that a player finds on the board, which are kept in slotDeck and shown by
 * slotDeckHandCard, apart from the hand. Each test inserts the cards into both models, refreshes
 * the hand so that the pile is shown, and then clicks the top card or the one beneath it. Results
 * are read from the player's deck and mana, from the hint on screen or from the panel's state.
 */
using System.Numerics;
using Engine;
using static ZarnGame.BattleFixture;

namespace ZarnGame;

/// <summary>Cards from the board, which lie beside the hand.</summary>
public class FoundCardTests
{
    [Fact]
    public void ACardFromTheBoardIsPlayedWithoutMana()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        var player = panel.inputExecutor!.ownPlayer;
        foreach (var model in (BattleModel[])[battle.dataModel, battle.runtimeModel])
        {
            // The player is fetched by index from each model, since a change made through one
            // model's player isn't relied on to reach the other.
            var own = model.getPlayer(player.playerIndex)!;
            // A known amount, so that the check for 1 at the end shows that the card took nothing.
            own.currentMana = 1;
            own.InsertOneCardIntoSlotDeck(model.GetCardDataByID(Missile, 1));
        }
        panel.RefreshUI(EUIType.Hand);
        host.Wait(0.5);
        host.Click(panel.handPanelV3.slotDeckHandCard.slotDeckTopCard.Object);
        host.Click(PointOf(battle.slotBehaTable.Values.SelectMany(static row => row.Values).First(slot => CanAimAt(panel, slot))));
        Confirm(host);
        host.WaitUntil(() => player.slotDeck.deck.Count == 0, "the missile");
        Assert.Equal(1, player.currentMana);
    }

    [Fact]
    public void ACoveredCardFromTheBoardSaysThatAnotherComesFirst()
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        // Two cards are needed for one to cover the other. Both models get them in the same order,
        // so the piles agree on which is on top.
        foreach (var model in (BattleModel[])[battle.dataModel, battle.runtimeModel])
            foreach (var card in (int[])[Missile, Banana]) model.players[0].InsertOneCardIntoSlotDeck(model.GetCardDataByID(card, 1));
        panel.RefreshUI(EUIType.Hand);
        host.Wait(0.5);
        // Its left edge looks out.
        host.Click(HeadlessHost.MiddleOf(panel.handPanelV3.slotDeckHandCard.slotDeckTopCard.Object) - new Vector2(88, 0));
        host.Wait(0.3);
        host.FindText("Another card comes first.");
        // The pointer comes from there to the card that can be played.
        host.Click(panel.handPanelV3.slotDeckHandCard.slotDeckTopCard.Object);
        Assert.Equal(panel.handPanelV3.slotDeckHandCard.slotDeckTopCard, panel.currentUsingCard);
    }

    /// <summary>Also one that can't be played now: it would lock up those below it.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ACardFromTheBoardCanBeThrownAway(bool isSecretKept)
    {
        using var host = new HeadlessHost();
        var battle = StartBattle(host, Banana);
        var panel = host.Find<BattleInputPanel1>();
        var player = panel.inputExecutor!.ownPlayer;
        foreach (var model in (BattleModel[])[battle.dataModel, battle.runtimeModel])
        {
            var own = model.getPlayer(player.playerIndex)!;
            own.InsertOneCardIntoSlotDeck(model.GetCardDataByID(Pickpocket, 1));
            // With the secret already kept, the card can be picked up but not played, which is the
            // harder case for throwing it away.
            if (isSecretKept) own.buffCarrier.AddPlayerPassiveBuff(new PickpocketSecretBuff(1, 1));
        }
        panel.RefreshUI(EUIType.Hand);
        host.Wait(0.5);
        host.Click(panel.handPanelV3.slotDeckHandCard.slotDeckTopCard.Object);
        // The refused attempt comes first on purpose: the card must still be open to the trash
        // button after the hint.
        if (isSecretKept)
        {
            host.Wait(0.5);
            host.Click(PointOf(battle.GetDisplaySlot(player.Place.x, player.Place.y)!));
            host.FindText("You keep this secret already.");
        }
        host.Click("btnTrashCard");
        host.Wait(0.5);
        host.Click("btnR");
        // The deck empties in the model first and the display follows, so the two are awaited one
        // after the other before the panel is expected to be idle.
        host.WaitUntil(() => player.slotDeck.deck.Count == 0, "the sale");
        host.WaitUntil(() => !panel.handPanelV3.slotDeckHandCard.ShouldShow(), "the hand without it");
        Assert.Equal(EBattleBState.PlayerIdle, panel.bottomArea.currentState);
    }
}
