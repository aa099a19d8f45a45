/*
 * Kills a server twice during play and expects no fault, with purchases and chests made so that
 * there was something to lose.
 */
namespace ZarnGame;

/// <summary>A few kills. <c>./run kill</c> makes hundreds.</summary>
public sealed class KillRunTests
{
    [Fact]
    public void WhatWasAnsweredOutlivesAKilledServer()
    {
        var seen = KillRun.Run(seed: 0, kills: 2);

        Assert.True(seen.Fault is null, seen.Fault);
        Assert.True(seen is { Kills: 2, Purchases: > 0, Chests: > 0 }, "The players must get to do something");
    }
}
