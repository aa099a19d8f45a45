/*
 * Checks how a life bar shows loss, near death and the marks for large amounts of life. The
 * constructor makes one bar for a player at full life; tests change the player, pass it to
 * SetHPValue or InitHPBar, and read widths or material values.
 */
using Engine;

namespace ZarnGame;

public sealed class LifeBarTests : InterfaceFixture
{
    private const float Width = 102;

    private readonly UI_HPBar bar;
    private readonly PlayerBase player = SamplePlayers.At(0);

    public LifeBarTests()
    {
        bar = SceneObject.Instantiate(StaticDataGetter.LoadUISingleObject("HPBar")!, Manager.Transform).GetComponent<UI_HPBar>()!;
        bar.SetEnable(true);
        player.currentLife = player.info.maxLife;
        bar.InitHPBar(player, new SceneObject("Head").Transform, isSelf: true, totalPlayer: 2);
    }

    /// <summary>
    /// Rounded to whole units, so that small fractions don't spoil the exact comparisons.
    /// </summary>
    private (float Upper, float Lower) Widths => (MathF.Round(bar.hpBar.Rect.Width), MathF.Round(bar.underHpBar.Rect.Width));

    [Fact]
    public void WhatIsLostGoesLater()
    {
        // At half life the upper bar shrinks at once from 102 to 51, while the lower one stays at
        // 102 for now. The white flash is gone after 0.7 seconds in all, and after 2.9 the lower
        // bar has followed.
        player.currentLife = player.info.maxLife / 2;
        bar.SetHPValue(player);
        Host.Wait(0.3);
        Assert.True(bar.gotAttackWhiteBar.Object.Active);
        Assert.Equal(($"{player.currentLife}", (Width / 2, Width)), (bar.lifeText.Content, Widths));
        Host.Wait(0.4);
        Assert.False(bar.gotAttackWhiteBar.Object.Active);
        Host.Wait(2.2);
        Assert.Equal((Width / 2, Width / 2), Widths);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 1)]
    public void TheLastBitOfLifeIsSeen(int life, float width)
    {
        player.currentLife = life;
        bar.SetHPValue(player);
        // Four seconds let the lower bar catch up as well. A life of 1 must still be one unit
        // wide.
        Host.Wait(4);
        Assert.Equal((width, width), Widths);
        Assert.True(bar.indangerFrame.Active);
    }

    [Theory]
    [InlineData(22, 25, 40)]
    [InlineData(50, 15, 25)]
    [InlineData(60, 10, 25)]
    public void ManyMarksAreThin(int marks, float thin, float thick)
    {
        // Life is chosen as a multiple of the health per mark, so _Steps must be exactly the
        // number of marks. From 22 to 50 marks both borders get thinner, at 60 only the small one.
        player.info.forceMaxLife = player.currentLife = marks * GameDefinitions.Instance.SMALL_BAR_EVERY_HEALTH;
        bar.InitHPBar(player, bar.Transform, isSelf: true, totalPlayer: 2);
        Assert.Equal((marks, thin, thick),
            (bar.BarcodeMat.GetFloat("_Steps"), bar.BarcodeMat.GetFloat("_BorderWidth"), bar.BarcodeMat.GetFloat("_BigBorderWidth")));
    }
}
