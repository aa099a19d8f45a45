/*
 * Checks which players, slots and wonders a card may aim at, and whom a blast hits. Battle builds
 * a fresh small board for each check. The theories feed one kind of choice each into
 * MapTargetCompter, whose GetViableTargetResult gives a detailed reason and whose isViableTarget
 * gives a coarser code, with 1 for success in both. The caster is left at index 0, so ally and
 * enemy are meant from player 0's side. The last test lists the actions of an explosion on the
 * same board without running them.
 */
using static ZarnGame.EBattleTargetType;

public class TargetTests
{
    /// <summary>Players 0 and 1 are a team on (0,0) and (1,0), 2 is their enemy on (2,0), 3 is dead. An NPC stands on (0,1).</summary>
    private static BattleModel Battle()
    {
        // The last string is the row y = 0, so the wonder lies under player 0 at (0,0) and the
        // portal at (2,2). The blank makes (1,1) a hole.
        var map = Boards.DrawWith(new()
        {
            ['w'] = () => new MapSlotEffect_Wonder { linkWonderId = 1 }, ['p'] = () => new MapSlotEffect_Portal(),
        }, "##p", "# #", "w##");
        // Sundry 0 is no wonder, 1 belongs to the race of players 0 and 1, 2 to the other race,
        // and 3 has no owner set.
        map.originSundryData = new()
        {
            [0] = new UselessSundryObject(), [1] = new WonderSundry { ownRace = 7 }, [2] = new WonderSundry { ownRace = 8 }, [3] = new WonderSundry(),
        };
        // The sundries have to be assigned before this call, which sets them up.
        map.initSundries();
        map.getSlot(0, 1)!.slotNPC = new GodAngelNPC(null!, 1, 1);
        var model = new BattleModel { mapData = map };
        // Player 3 asks for (3,0), which lies outside the three columns. Apart from his index,
        // only that sets him apart from player 2.
        for (var i = 0; i < 4; i++)
            model.players.Add(new PlayerBase(i) { info = new BattlePlayerInfo { belongRace = i < 2 ? 7 : 8 }, currentSlot = map.getSlot(i, 0) });
        return model;
    }

    /// <summary>
    /// An index that nobody has and a player of the wrong side share the code -1103, while player 3
    /// has -1111. Locked refuses even the caster.
    /// </summary>
    [Theory]
    [InlineData(AnyPlayer, 2, 1)]
    [InlineData(AnyPlayer, 9, -1103)]
    [InlineData(AnyPlayer, 3, -1111)]
    [InlineData(EnemyPlayer, 2, 1)]
    [InlineData(EnemyPlayer, 1, -1103)]
    [InlineData(AllyPlayer, 0, 1)]
    [InlineData(AllyPlayer, 2, -1103)]
    [InlineData(Self, 0, 1)]
    [InlineData(Self, 1, -1103)]
    [InlineData(Locked, 0, -1103)]
    public void TheChosenPlayer(EBattleTargetType type, int target, int code) =>
        Assert.Equal(code, (int)MapTargetCompter.isViableTarget(Battle(), new UsingCardInput { targetPlayerIndex = target }, type));

    /// <summary>
    /// A code of 0 skips the second check. Only the player types carry it, since their
    /// isViableTarget goes by the player index, which TheChosenPlayer covers. The space types fold
    /// their reasons: -1113 for the hole, -1115 for the portal and -1114 for a wrong occupant, so
    /// -11 to -14 all become -1114.
    /// </summary>
    [Theory]
    [InlineData(AnyPlayer, 1, 1, -9, 0)]
    [InlineData(AnyPlayer, 0, 2, -7, 0)]
    [InlineData(EnemyPlayer, 1, 0, -6, 0)]
    [InlineData(AllyPlayer, 2, 0, -5, 0)]
    [InlineData(Self, 1, 0, -8, 0)]
    [InlineData(Self, 0, 0, 1, 0)]
    [InlineData(AnySpace, 1, 1, -9, -1113)]
    [InlineData(AnySpace, 2, 2, -10, -1115)]
    [InlineData(AnySpace, 0, 1, 1, 1)]
    [InlineData(EmptySpace, 0, 1, -13, -1114)]
    [InlineData(EmptySpace, 1, 0, -13, -1114)]
    [InlineData(EmptySpace, 1, 2, 1, 1)]
    [InlineData(EmptyOrPlayerSpace, 0, 1, -11, -1114)]
    [InlineData(EmptyOrPlayerSpace, 1, 0, 1, 1)]
    [InlineData(NPCSpace, 1, 2, -14, -1114)]
    [InlineData(NPCSpace, 0, 1, 1, 1)]
    [InlineData(NoPlayer, 1, 0, -12, -1114)]
    [InlineData(NoPlayer, 0, 1, 1, 1)]
    public void TheChosenSlot(EBattleTargetType type, int x, int y, int result, int code)
    {
        var input = new UsingCardInput { targetSlot = new MapSlotCoordinate(x, y) };
        Assert.Equal(result, (int)MapTargetCompter.GetViableTargetResult(Battle(), input, type));
        if (code != 0) Assert.Equal(code, (int)MapTargetCompter.isViableTarget(Battle(), input, type));
    }

    /// <summary>
    /// Id 9 doesn't exist and id 0 is no wonder, hence two reasons. Wonder 3 without an owner is
    /// neither ally nor enemy. The local types also need the wonder under the caster, which is
    /// number 1.
    /// </summary>
    [Theory]
    [InlineData(Wonders, 9, -15)]
    [InlineData(Wonders, 0, -16)]
    [InlineData(Wonders, 3, 1)]
    [InlineData(AllyWonders, 1, 1)]
    [InlineData(AllyWonders, 2, -17)]
    [InlineData(AllyWonders, 3, -17)]
    [InlineData(EnemyWonders, 2, 1)]
    [InlineData(EnemyWonders, 1, -18)]
    [InlineData(EnemyWonders, 3, -18)]
    [InlineData(LocalWonder, 1, 1)]
    [InlineData(LocalWonder, 2, -19)]
    [InlineData(LocalAllyWonder, 1, 1)]
    [InlineData(LocalAllyWonder, 2, -20)]
    [InlineData(LocalEnemyWonder, 1, -21)]
    public void TheChosenWonder(EBattleTargetType type, int wonder, int result)
    {
        var input = new UsingCardInput { otherParam1 = wonder };
        Assert.Equal(result, (int)MapTargetCompter.GetViableTargetResult(Battle(), input, type));
        // Whatever the detailed reason, the coarse code of a refused wonder is -1116.
        Assert.Equal(result == 1 ? 1 : -1116, (int)MapTargetCompter.isViableTarget(Battle(), input, type));
    }

    [Fact]
    public void ABlastSparesTheCastersSideOnlyWhenItIsDirect()
    {
        // One battle serves all three calls, because the actions are only turned into text.
        var model = Battle();
        string Blast(bool isDirect, bool allowTeamKill) => string.Join(' ', ExplosionComputer.getExplosionDAList(
            model, model.mapData.getSlot(1, 0)!, EDirection.Middle, new(EDistanceRule.Cross, 1), new DamageData(), TriggerEvent.SmallBoom,
            casterIndex: 0, isDirect, allowTeamKill: allowTeamKill).Select(action => action switch
            {
                CreateSmokeDA smoke => $"smoke{smoke.x}{(smoke.triggerInMiddle ? "m" : "")}",
                ReceiveDamageDA damage => $"hit{damage.playerIndex}",
                ModifyELogTypeDA log => $"{log.logType}{log.playerIndex}",
                _ => "?",
            }));

        // The cross of reach 1 around (1,0) covers x = 0, 1 and 2; above the centre is the hole.
        // The smoke is the same whoever is spared.
        const string smokes = "smoke0m smoke1m smoke2 ";
        Assert.Equal(smokes + "hit2 DamageByExplosion2 Explosion0", Blast(true, false));
        // An indirect blast, or a direct one with team kill allowed, hits the caster and his ally
        // too. The closing Explosion0 is logged once, for the caster.
        const string all = "hit0 DamageByExplosion0 hit1 DamageByExplosion1 hit2 DamageByExplosion2 Explosion0";
        Assert.Equal(smokes + all, Blast(false, false));
        Assert.Equal(smokes + all, Blast(true, true));
    }
}
