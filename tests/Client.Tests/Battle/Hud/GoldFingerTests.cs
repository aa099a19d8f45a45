/*
 * Works the fields and buttons of the GoldFinger bar in a running battle and waits until the
 * battle's data model shows the result.
 */
using Engine;
using static ZarnGame.BattleFixture;

namespace ZarnGame;

public sealed class GoldFingerTests : IDisposable
{
    private readonly HeadlessHost host = new();
    private readonly GoldFinger bar;

    public GoldFingerTests()
    {
        // The battle must run before the bar is shown, and Self needs its controller instance too.
        StartBattle(host, Banana);
        bar = OverlapUIManager.Instance.ShowBar<GoldFinger>();
    }

    private static PlayerBase Self => ClientBattleControllerBase.Instance!.dataModel.players[0];

    public void Dispose() => host.Dispose();

    [Fact]
    public void ManaAndLifeChangeAtOnce()
    {
        var (mana, life) = (Self.currentMana, Self.currentLife);
        bar.manaField.Value = "5";
        bar.OnClickGetMana();
        // A negative amount takes life away: -300 must leave 300 less than before.
        bar.moneyField.Value = "-300";
        bar.OnClickGetMoney();
        host.WaitUntil(() => Self.currentMana == mana + 5 && Self.currentLife == life - 300, "mana and damage");
    }

    [Fact]
    public void WhatIsNoNumberDoesNothing()
    {
        var cards = Self.cardControl.hands.Count;
        bar.cardIdField.Value = "x";
        bar.ViewCard();
        bar.OnClickGetCardButton();
        // Thirty frames give a card ordered by mistake time to arrive before the hand is counted.
        host.Step(30);
        Assert.Equal(("", cards), (bar.cardPreview.Content, Self.cardControl.hands.Count));
    }
}
