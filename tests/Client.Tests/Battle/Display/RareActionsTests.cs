/*
 * Shows rarely seen actions one after another on one board; Show does the real checking, as it
 * fails on an action that is not reported exactly once.
 */
namespace ZarnGame;

/// <summary>What ordinary battles hardly ever show. A step that is never reported would stop them.</summary>
public sealed class RareActionsTests : ShownActions
{
    [Fact]
    public void TheyAreOverSomeTime()
    {
        var (player, slot) = (Board.runtimeModel.players[0], Board.runtimeModel.players[0].currentSlot!);
        var card = RandomSetup.PlayableCards()[0];
        // Three cards, so that one is still in hand for the discard after the sale and the
        // selection.
        List<MorviaTuple<int, int>> cards = [new(card, 1), new(card, 1), new(card, 1)];

        Show(new ResetHandAndDeckDA(0, cards, cards.Count, []));
        Assert.Equal(cards.Count, player.cardControl.hands.Count);
        // The key is read from the hand at this moment, because earlier actions change which cards
        // are there.
        Show(new SellCardDA(0, player.cardControl.hands.Keys.First(), isFromSlotDeck: false));
        Show(new SelectDiscardDA(0, 0));
        Show(new DiscardDA(0, player.cardControl.hands.Keys.First(), isFromSlotDeck: false));

        Show(new DiceChooseDA(slot));
        Show(new RemoveDiceBuffDA(0));
        Show(new ModifySkillCdDA(0, -1));
        Show(new ResistDamageDA(0));
        Show(new SelectBuyIngredientDA(0, EGuildBossFightIngredientType.Fork, 1, 10));
        Show(new WaitSecDA(0.5f));
    }
}
