/*
 * Puts a BattleDiceArea from its template under a canvas and checks how the turn states, clicks
 * and values show on it. Each test sets a state through the area's own setters, lets the host run
 * some frames and then reads the public parts; `throws` counts the calls of the callback given to
 * InitOnce.
 */
using Engine;

namespace ZarnGame;

public sealed class DiceAreaTests : IDisposable
{
    private readonly HeadlessHost host = new();
    private readonly BattleDiceArea area;
    private int throws;

    public DiceAreaTests()
    {
        var canvas = new SceneObject("Canvas", rect: true).AddComponent<Canvas>();
        area = StaticDataGetter.Templates.Instantiate(nameof(BattleDiceArea), canvas.Transform)!.GetComponent<BattleDiceArea>()!;
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void ItThrowsInTheOwnTurnOnly()
    {
        // This click comes before InitOnce, so it has no callback to reach; the later count of 1
        // shows that it wasn't kept for afterwards.
        Click();
        area.InitOnce(() => throws++);
        area.SetDiceArea_PlayerIdle(true);
        Click();
        Assert.Equal(1, throws);
        area.SetDiceArea_EnemyIdle();
        Click();
        Assert.Equal((1, false, true), (throws, area.objSelfText.Active, area.objEnemyText.Active));
    }

    [Fact]
    public void ItBeckonsWhenNothingIsWorthPlaying()
    {
        area.SetDiceArea_PlayerIdle(true);
        area.RefreshButtonState(false);
        host.Step(2);
        Assert.True(area.btnDiceAnimator.IsInState("Hint"));
        // The hint outlasts this state even though the refresh now passes true; the enemy's turn
        // ends it.
        area.SetDiceArea_CardUsing();
        area.RefreshButtonState(true);
        host.Step(2);
        Assert.True(area.btnDiceAnimator.IsInState("Hint"));
        area.SetDiceArea_EnemyIdle();
        host.Step(2);
        Assert.True(area.btnDiceAnimator.IsInState("NotActive"));
    }

    /// <summary>
    /// The number is padded to two digits, so 4 gives "Roll-04". Zero still has a picture, while -1
    /// hides the image.
    /// </summary>
    [Theory]
    [InlineData(4, "Roll-04")]
    [InlineData(0, "Roll-00")]
    [InlineData(-1, null)]
    public void AFixedValueIsShown(int value, string? sprite)
    {
        area.SetDiceValue(value);
        Assert.Equal(sprite is not null, area.imgDiceValue.Object.Active);
        if (sprite is not null) Assert.Same(StaticDataGetter.LoadDiceStatus(sprite), area.imgDiceValue.Sprite);
    }

    [Fact]
    public void WhatKeepsFromWalkingIsShown()
    {
        area.SetDiceStatus(EBuffType.Freeze);
        Assert.True(area.objStatusArea.Active);
        area.SetDiceStatus(EBuffType.None);
        Assert.False(area.objStatusArea.Active);
    }

    private void Click()
    {
        host.Click(area.btnDiceMain.Object);
        host.Wait(0.5);
    }
}
