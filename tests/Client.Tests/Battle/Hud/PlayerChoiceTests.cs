/*
 * Drives the popups for choosing players, steps and ingredient offers in a headless interface and
 * checks what they answer. Callbacks made by Hear write a label and a number into the shared list
 * heard, so the assertions cover both the answers and their order. A test opens a popup through
 * Manager, fills it with SetData, and lets it settle before clicking by pointer. The geometry
 * tests instead ask the popup for button centres and need no answers, but those that start from
 * world positions need the camera from MakeEye first.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace ZarnGame;

public sealed class PlayerChoiceTests : InterfaceFixture
{
    private readonly List<PlayerBase> players = [.. Enumerable.Range(0, 3).Select(SamplePlayers.At)];
    private readonly List<string> heard = [];

    [Fact]
    public void TheFirstWhoCanBeMeantIsChosenAndConfirmed()
    {
        var popup = Manager.PopupDirectly<PlayerSelectPanelGai>()!;
        // Player 0 is both preferred and refused, so the choice has to pass on to player 1.
        popup.SetData(players, players[0], "", Hear("hit"), Hear("look"), Refuse(0), isTwoStepMode: true, () => heard.Add("again"));
        Settle();
        ClickOn(popup.useBtn);
        // After the answer the look callback receives -1, which no player has as an index.
        Assert.Equal(["hit 1", "look -1"], heard);

        heard.Clear();
        // Choosing again after the confirmation reports "again" once, before the first new look;
        // the second choice adds only its own look.
        popup.OnClick_SelectPlayer(1);
        popup.OnClick_SelectPlayer(2);
        Assert.Equal(["again", "look 1", "look 2"], heard);
    }

    [Fact]
    public void WhereNobodyCanBeMeantTheButtonSaysSo()
    {
        var popup = Manager.PopupDirectly<PlayerSelectPanelGai>()!;
        popup.SetData(players, players[0], "", Hear("hit"), null, Refuse(0, 1, 2), isTwoStepMode: true, null);
        Settle();
        ClickOn(popup.useBtn);
        Assert.Empty(heard);
        Assert.Contains(Host.World.AllObjects(), static thing => thing.ActiveInHierarchy && thing.GetComponent<Text>() is { Content: "Choose a player first" });
    }

    [Fact]
    public void InOneStepThePreferredPlayerIsTheAnswer()
    {
        // Nobody is refused and one step is enough, so SetData itself answers and no click or
        // settling comes before the assertion.
        Manager.PopupDirectly<PlayerSelectPanelGai>()!.SetData(players, players[0], "", Hear("hit"), null, null, isTwoStepMode: false, null);
        Assert.Equal(["hit 0"], heard);
    }

    [Fact]
    public void AHeadIsPressedOnceAndAnswers()
    {
        MakeEye();
        var popup = Manager.PopupDirectly<PlayerSelectPanelGaiVer2>()!;
        // The three positions belong to the players by index. With 0 and 2 refused only player 1
        // is left, which is when the quick button must be active.
        popup.SetData(players, players[0], "", [default, new(20, 0, 0), new(-20, 0, 0)], Hear("hit"), Hear("look"), Refuse(0, 2), isTwoStepMode: false, null);
        Assert.True(popup.quickConfirmButton!.Active);
        popup.Onclick_QuickConfirm();
        Assert.Equal(["look 1", "hit 1", "look -1"], heard);
    }

    [Fact]
    public void ButtonsOverHeadsDontCoverEachOther()
    {
        var popup = Manager.GetPopup<PlayerSelectPanelGaiVer2>();
        // Stacked buttons lie one button height plus the gap apart, measured from centre to
        // centre.
        var height = popup.playerOptionPrefab.Object.Rect.Height + popup.GAP_BETWEEN_TWO;
        // Results keep the order of the input, while stacking goes by Y. The button at (10, 0) is
        // the lowest of its column and stays, the one at Y 5 moves up to one height and the one at
        // Y 6 to two. The one at X 500 is far enough away to stay, and no X changes.
        Assert.Equal([new(0, height), new(500, 0), new(10, 0), new(0, 2 * height)], popup.Spread([new(0, 5), new(500, 0), new(10, 0), new(0, 6)]));
        // A tall stack is pressed together between the screen's edges.
        var stack = popup.Spread([.. Enumerable.Repeat(new Vector2(0, 300), 20)]);
        // Centres span one button less than the stack's full extent, so one height is added before
        // comparing with the room between the limits.
        Assert.Equal(popup.MAX_SCREEN_Y - popup.MIN_SCREEN_Y, stack[^1].Y - stack[0].Y + popup.playerOptionPrefab.Object.Rect.Height, 0.1f);
        Assert.True(stack[0].Y >= popup.MIN_SCREEN_Y);
    }

    /// <summary>
    /// Here x counts from the middle of the screen and y from its lower edge. The height at which
    /// the room runs out depends on x: 900 still has room at -600, and 1000 has none at either x.
    /// </summary>
    [Theory]
    [InlineData(0, 1000, true)]
    [InlineData(0, 500, false)]
    [InlineData(-600, 1000, true)]
    [InlineData(-600, 900, false)]
    public void AButtonStandsBesideAHeadOnlyWithoutRoomAboveIt(float x, float y, bool isBeside)
    {
        MakeEye();
        var popup = Manager.GetPopup<PlayerSelectPanelGaiVer2>();
        // World units per pixel on a screen 1080 high: 2 * 54 / 1080 = 0.1. A head at y 1000 thus
        // stands at (1000 - 540) * 0.1 = 46 in the world.
        var unit = 2 * Camera.Main!.OrthographicSize / 1080;
        var centre = popup.ModifyPosIfTooCloseAndReturnScreenPos_NewVersion([new(x * unit, (y - 540) * unit, 50)])[0];
        // Only the distance from the head counts, so the button may stand on either side of it.
        Assert.Equal(isBeside ? popup.besideHead.X : 0, Math.Abs(centre.X - x), 1f);
    }

    [Theory]
    [InlineData(430)]
    [InlineData(0)]
    public void ButtonsOfNeighboursCoverNoHeadAndNotTheTurnPlate(float top)
    {
        MakeEye();
        var popup = Manager.GetPopup<PlayerSelectPanelGaiVer2>();
        var unit = 2 * Camera.Main!.OrthographicSize / 1080;
        // Four heads descend like stairs, 70 to the right and 42 down each time. From 430 they lie
        // at 430, 388, 346 and 304, counted from the middle of the screen, so no 540 is subtracted
        // below.
        List<Vector2> heads = [.. Enumerable.Range(0, 4).Select(slot => new Vector2(70 * slot, top - (42 * slot)))];
        var size = popup.playerOptionPrefab.Object.Rect.Size;
        foreach (var centre in popup.ModifyPosIfTooCloseAndReturnScreenPos_NewVersion(heads.ConvertAll(head => new Vector3(head * unit, 50))))
        {
            var button = SKRect.Create(centre.X - (size.X / 2), centre.Y - (size.Y / 2), size.X, size.Y);
            Assert.False(button.IntersectsWith(BattleInfoRoot_TurnInfo.AreaOn(Manager.myCanvas.Rect)));
            // The point tested lies 30 below each head's position, and each button is checked
            // against all four heads, not just its own.
            Assert.DoesNotContain(heads, head => button.Contains(head.X, head.Y - 30));
        }
    }

    [Fact]
    public void StepsAreChosenThenConfirmed()
    {
        var popup = Manager.PopupDirectly<StepControlPanelGai>()!;
        popup.SetData("", null, Hear("walk"), Hear("look"), isTwoStepMode: true);
        Settle();
        ClickOn(popup.steps[2].GetComponent<ButtonAnimationComponent>()!);
        ClickOn(popup.useBtn);
        // Index 2 stands for three steps. Unlike the player popup, this one sends the -1 to the
        // look callback before the answer.
        Assert.Equal(["look 3", "look -1", "walk 3"], heard);
    }

    [Fact]
    public void WithTwoDiceTheButtonsSayHowFarAFaceLeads()
    {
        var popup = Manager.PopupDirectly<StepControlPanelGai>()!;
        popup.SetData("", null, Hear("walk"), null, isTwoStepMode: false);
        popup.ShowTotals(diceCount: 2);
        Settle();
        // Labels show the face times the number of dice, but the answer stays the face: the last
        // button reads 12 and reports 6.
        Assert.Equal(["2", "4", "6", "8", "10", "12"], popup.steps.Select(static button => button.GetComponent<StepButton>()!.total.Content));
        ClickOn(popup.steps[5].GetComponent<ButtonAnimationComponent>()!);
        Assert.Equal(["walk 6"], heard);

        popup.ShowTotals(diceCount: 1);
        Assert.DoesNotContain(popup.steps, static button => button.GetComponent<StepButton>()!.total.Object.Active);
    }

    [Fact]
    public void APressBesideAnIngredientsOfferDoesntRefuseIt()
    {
        var popup = Manager.PopupDirectly<BattleIngredientShopPanel>()!;
        var offer = new SelectBuyIngredientDA(0, EGuildBossFightIngredientType.Fork, 1, 10) { manaEnogh = true };
        popup.SetData(offer, (_, amount, mana, isBought) => heard.Add($"{amount} for {mana}: {isBought}"));
        Settle();
        // A refusal would also reach the callback, as an entry ending in False, so the empty list
        // shows that the offer is still open.
        Host.Click(new Vector2(40, 40));
        Settle();
        Assert.Empty(heard);
        ClickOn(popup.buyButton);
        Assert.Equal(["1 for 10: True"], heard);
    }

    /// <summary>
    /// Players who aren't named have no entry at all. Naming one twice would throw, because
    /// ToDictionary takes no duplicate keys.
    /// </summary>
    private static Dictionary<int, BattlePlayerSelectOption.ErrorCode> Refuse(params int[] players) =>
        players.ToDictionary(static player => player, static _ => BattlePlayerSelectOption.ErrorCode.OutOfRange);

    private static void MakeEye()
    {
        // Camera.Main finds the camera by this tag. Half a height of 54 makes the view 108 world
        // units high.
        var eye = new SceneObject("Camera") { Tag = Camera.MainTag }.AddComponent<Camera>();
        eye.Orthographic = true;
        eye.OrthographicSize = 54;
    }

    private Action<int> Hear(string what) => player => heard.Add($"{what} {player}");

    private void ClickOn(ButtonAnimationComponent button)
    {
        Host.Click(button.Object);
        // The pause leaves time for an answer that doesn't come in the same frame as the click.
        Host.Wait(0.3);
    }
}
