/*
 * Runs single tutorial steps on a fresh scene object in a launched game and checks the screen or
 * the deck that they leave behind. The constructor launches the account and Run carries out a step
 * inside the game, so a test needs no tutorial script around it.
 */
using Engine;
using Morvia.Game.Entity;

namespace ZarnGame;

/// <summary>Steps that open a screen, or prepare one, in the running game.</summary>
public sealed class ForcedScreenTests : IDisposable
{
    private readonly TestGame game = new();
    private readonly TestPlayer ann;

    /// <summary>
    /// The test framework creates the class anew for each test, so the tests share neither the game
    /// nor the account.
    /// </summary>
    public ForcedScreenTests() => ann = game.Launch(AccountStage.WeekOld);

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheDeckLessonLeavesOneStartCardForThePlayerToAdd()
    {
        var deck = ann.Data.playerDeck!.Values.First();
        // The step rewrites this very deck, so its cards are copied first and put back at the end.
        var cards = deck.CardsInDeck.ToList();
        Run<Tutorial_ForceEditDeck>();
        // The order counts as well as the ids, because the two sequences are compared item by
        // item.
        Assert.Equal([2, 201, 1, 6, 56, 14, 60], deck.CardsInDeck.Keys);
        Assert.All(deck.CardsInDeck.Keys, id => Assert.Contains(id, ann.Data.playerCard!.Keys));

        ann.Do(() =>
        {
            deck.CardsInDeck.Clear();
            foreach (var (id, card) in cards) deck.CardsInDeck[id] = card;
        });
    }

    [Fact]
    public void TheHomelandPageOpensAndItsPanelIsMarked()
    {
        Run<Tutorial_ForceToHomelandPage>();
        var panel = ann.WaitFor<NewCardDeckPanel>();
        ann.Host.Wait(1);
        Assert.True(panel.GetComponentInChildren<SelectHomelandPopup>() != null);
        Assert.Equal(1, panel.tutorailPanelState);
    }

    [Fact]
    public void AWonderIsDescribedBesideItsTileOnTheNewArena()
    {
        ann.Do(static () => ArenaLevelUpInfoPanel.Open(2, null));
        ann.Host.Wait(6);
        var arena = ann.WaitFor<ArenaLevelUpInfoPanel>();
        // The step needs a tile to stand beside, so the first wonder with one on the shown arena
        // is taken.
        var wonder = ann.Read(() => WonderExcelManager.Instance.GetList().First(row => arena.FindWonderTile(row) != null));
        Run<Tutorial_SetWonderInfo>(wonder.ID);
        Run<Tutorial_SetPopupState>("12");
        Assert.Equal(12, ann.WaitFor<WonderInfoInArenaInfoPanel>().popupState);
    }

    private void Run<T>(string parameter = "") where T : Tutorial_SubFunctionBase, new() =>
        ann.Do(() => new SceneObject("Step", rect: true).AddComponent<T>().RunFunctions(parameter, "", "", []));
}
