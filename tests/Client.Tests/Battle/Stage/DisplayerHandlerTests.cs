/*
 * Checks what DisplayerHandler puts on the stage and on the interface above it: effects, numbers,
 * walking animations and the dark veil. Effects and the veil hang below `displayerParent`, numbers
 * and screen effects below `UI_Parent`, and the tests read those children to see what is really
 * shown. New or removed displays are given a frame or more before they are looked at, because
 * destroyed objects leave with the host's frames.
 */
using System.Numerics;
using Engine;

namespace ZarnGame;

public class DisplayerHandlerTests : StageFixture
{
    /// <summary>
    /// Frozen, neither the 0.3 second wait nor the effect of half a second moves on in 2 seconds.
    /// Afterwards both run their full time, so the number goes first and the effect ends second,
    /// within 0.6 seconds.
    /// </summary>
    [Fact]
    public void TheFrozenStageKeepsNewEffectsAndNumbersUntilItGoesOn()
    {
        Displays.FreezeMapObject();
        Displays.SetEffect(Strike, Vector2.One, onFinish: HearFinish);
        Displays.StartRoutine(Displays.WaitForDisplayFinishAndCallBack(0, 0.3f, () => Heard.Add("number gone")));
        Host.Wait(2);
        Assert.Empty(Heard);

        Displays.DisFreezeMapObject();
        Host.Wait(0.6);
        Assert.Equal(["number gone", "ends"], Heard);
    }

    [Fact]
    public void WalkingAnimationsAreKeptByNameAndNumber()
    {
        var name = GameDefinitions.Instance.VampBall;
        Assert.Null(Displays.GetWalkingAnimationByNameAndIndex("Unknown", 1));
        var first = Displays.GetWalkingAnimationByNameAndIndex(name, 1);
        Assert.NotNull(first);
        Assert.Same(first, Displays.GetWalkingAnimationByNameAndIndex(name, 1));

        Displays.RemoveAll();
        Host.Step();
        // The variable still holds its reference; comparing an engine object with null also tells
        // that it has been destroyed.
        Assert.True(first == null);
        Assert.NotNull(Displays.GetWalkingAnimationByNameAndIndex(name, 1));
    }

    /// <summary>
    /// Effects that live at the same time get different numbers in their names. Once all three have
    /// ended, counting starts at 0 again.
    /// </summary>
    [Fact]
    public void EffectsOnTheScreenTakeOverTheNamesOfThoseThatHaveEnded()
    {
        string[] Names() => [.. Displays.UI_Parent!.Children.Select(child => child.Object.Name)];

        for (var i = 0; i < 3; i++) Displays.CreateNonBattleEffect("ClickEffect", Vector2.One);
        // Sorted, because the order of the children isn't what is checked here.
        Assert.Equal(["ClickEffect0", "ClickEffect1", "ClickEffect2"], Names().Order());

        Host.Wait(2);
        Displays.CreateNonBattleEffect("ClickEffect", Vector2.One);
        Host.Step();
        Assert.Equal(["ClickEffect0"], Names());
    }

    [Fact]
    public void WhatHasNoPictureLeavesNoWhiteSquare()
    {
        foreach (var (kind, hasPicture) in new[] { (EWordType.Ingredient, false), (EWordType.HP_Minus, true) })
        {
            Displays.CreateShowValueWorldToUI(0, 3, Vector3.Zero, kind);
            Host.Step();
            var icon = Displays.UI_Parent!.Object.GetComponentsInChildren<ValueDisplayer>().Single().icon;
            Assert.Equal((hasPicture, hasPicture), (icon.Enabled, icon.Sprite is not null));
            // Without this and the frame after it, Single would find the number of the round
            // before as well.
            Displays.RemoveAll();
            Host.Step();
        }
    }

    [Fact]
    public void TheNumbersOfTwoFiguresSideBySideDontTouch()
    {
        Displays.CreateShowValueWorldToUI(0, 720, Vector3.Zero, EWordType.HP_Minus);
        Displays.CreateShowValueWorldToUI(1, 600, new Vector3(5, 0, 0), EWordType.HP_Minus);
        Host.Step(2);
        var numbers = Displays.UI_Parent!.Object.GetComponentsInChildren<ValueDisplayer>().OrderBy(static number => number.Transform.LocalPosition.X).ToList();
        Assert.Equal(["-720", "-600"], numbers.Select(static number => number.value.Content));
        // Two blocks centred on their places touch when these are half of one width plus half of
        // the other apart, which is the average of both widths. A larger distance leaves a gap.
        var room = numbers.Average(static number => number.value.PreferredWidth + number.icon.Rect.Width);
        Assert.True(numbers[1].Transform.LocalPosition.X - numbers[0].Transform.LocalPosition.X > room);
    }

    /// <summary>
    /// The three numbers stack downwards in the order of their calls, each more than an icon's
    /// height below the last. Removing "+40" frees the top place, and "-120" takes that instead of
    /// going below "-300".
    /// </summary>
    [Fact]
    public void NumbersOfOneFigureDontTouchAndTakeTheHighestFreePlace()
    {
        int Show(int value, EWordType kind) => Displays.CreateShowValueWorldToUI(0, value, Vector3.Zero, kind);
        float HeightOf(string text)
        {
            // Lets a frame pass on each call, so a number that was just created has been placed
            // when its height is read.
            Host.Step();
            var numbers = Displays.UI_Parent!.Object.GetComponentsInChildren<ValueDisplayer>();
            return numbers.Single(number => number.value.Content == text).Transform.LocalPosition.Y;
        }

        var life = Show(40, EWordType.HP_Add);
        Show(6, EWordType.Mana_Add);
        Show(300, EWordType.HP_Minus);
        var first = HeightOf("+40");
        var room = Displays.UI_Parent!.Object.GetComponentInChildren<ValueDisplayer>()!.icon.Rect.Height;
        Assert.True(first - HeightOf("+6") > room && HeightOf("+6") - HeightOf("-300") > room);

        Displays.RemoveUI(life);
        Show(120, EWordType.HP_Minus);
        Assert.Equal(first, HeightOf("-120"), 2);
    }

    /// <summary>
    /// The number belongs to a place in the world, not to a point on the screen. After the camera
    /// has moved, its X must equal the one newly worked out for that same place.
    /// </summary>
    [Fact]
    public void ANumberStaysWithItsPlaceWhenTheCameraMovesOn()
    {
        var place = new Vector3(20, 0, 0);
        Displays.CreateShowValueWorldToUI(0, 320, place, EWordType.HP_Minus);
        var number = Displays.UI_Parent!.Object.GetComponentInChildren<ValueDisplayer>()!.Transform;
        Camera.Main!.Transform.Position += new Vector3(30, 5, 0);
        Host.Step();
        Assert.True(StagePlaces.TryGetOnCanvas(place, out var seen));
        Assert.Equal(seen.X, number.Position.X, 2);
    }

    [Fact]
    public void ANumberWhosePlaceCannotBeSeenStaysHidden()
    {
        // With the only camera off, the place has no point on the canvas. The number is still
        // created, but inactive.
        Camera.Main!.Object.Active = false;
        Displays.CreateShowValueWorldToUI(0, 320, Vector3.Zero, EWordType.HP_Minus);
        Assert.False(Assert.Single(Displays.UI_Parent!.Children).Object.Active);
    }

    [Fact]
    public void OneVeilLiesBelowTheTokensAndClosesGently()
    {
        // Hiding comes first here to show that it does no harm when there is no veil. The two
        // calls to show it then leave a single one.
        Displays.HideShowBlackBack();
        Displays.ShowBlackBack();
        Displays.ShowBlackBack();
        Host.Wait(0.5);
        var veil = Assert.Single(Displays.displayerParent.Children).Object;
        var sprite = veil.GetComponentInChildren<SpriteRenderer>()!;
        Assert.Equal(("FrontObjectLayer", 299), (sprite.SortingLayer, sprite.Order));

        Displays.HideShowBlackBack();
        Host.Step(3);
        // The veil is still there three frames after it was told to go, and has been destroyed
        // half a second later.
        Assert.True(veil != null);
        Host.Wait(0.5);
        Assert.True(veil == null);
    }
}
