/*
 * Checks wonders: which cards may aim at them, who may build them, and what they do when a player
 * stops there. One WonderSundry is registered in the map, and Own sets its kind, level and team
 * directly, without building. Stay then lets a player stop on it and runs the actions that come
 * back. Player 0 is alone in team 0, and players 1 and 2 form team 1, so that effects on one
 * player and on a team can be told apart.
 */
namespace ZarnGame;

public class WonderTests : BoardFixture
{
    private readonly BattleController controller;
    private readonly WonderSundry wonder = new() { index = 1 };

    public WonderTests() : base(0, 1, 1)
    {
        GiveHeroes(life: 5000);
        foreach (var player in Model.players) player.currentMana = 40;
        // Both collections must hold this same object under its index, so that a change made
        // through one is seen through the other.
        Model.mapData.runtimeSundryObjects[1] = Model.mapData.runtimeWonderObjects[1] = wonder;
        Model.currentPlayerIndex = 1;
        // Standard arenas may allow no wonder at all. The building test needs one that does, as it
        // answers with the first kind allowed.
        Model.arenaData = ArenaExcelManager.Instance.GetListByType(EArenaType.Standard).Find(arena => arena.GetAllowWonderType().Count > 0);
        controller = FakeBattleController.For(Model);
    }

    private void Stay(int player)
    {
        foreach (var action in wonder.OnPlayerStay(Player(player), Model)) action.ExcuteOutside(Model);
    }

    private void Own(EWonderType type, int level, int team)
    {
        wonder.SetWonder(type, null);
        wonder.level = level;
        wonder.ownRace = team;
    }

    /// <summary>
    /// An empty slot, a wonder of the player's own team and an enemy wonder of level 1 make the
    /// card useless. Only the enemy wonder of level 2 counts.
    /// </summary>
    [Theory]
    [InlineData(EWonderType.Empty, 0, -1, false)]
    [InlineData(EWonderType.MissileBase, 2, 0, false)]
    [InlineData(EWonderType.MissileBase, 1, 1, false)]
    [InlineData(EWonderType.MissileBase, 2, 1, true)]
    public void AWonderCardIsRecommendedOnlyWithAWonderThatItCanHit(EWonderType type, int level, int team, bool isEffective)
    {
        Own(type, level, team);
        var card = new HouseBreakCard { cardBaseExcel = new() { id = 1, targetType = EBattleTargetType.EnemyWonders } };
        Assert.Equal(isEffective, card.IsEffective(Model, Player(0)));
    }

    [Theory]
    [InlineData(EWonderType.MissileBase, false)]
    [InlineData(EWonderType.FinancialCenter, true)]
    public void AWonderIsRebuiltOnlyOnABoardWithAnotherKind(EWonderType type, bool isEffective)
    {
        // With MissileBase as the only kind allowed, a missile base has nothing else to become,
        // whereas a financial center can still turn into one.
        Model.arenaData = new() { allowWonderType = [(int)EWonderType.MissileBase] };
        Own(type, level: 1, team: 0);
        var card = new ReconstructionCard { cardBaseExcel = new() { id = 1, targetType = EBattleTargetType.AllyWonders } };
        Assert.Equal(isEffective, card.IsEffective(Model, Player(0)));
    }

    [Fact]
    public void OnlyWhatWasOfferedIsBuiltAndItsBuilderPays()
    {
        // The offer has to be made first. CheckAction compares the answer with it, so level 2 and
        // an index without a wonder are refused, and level 1 of an allowed kind passes.
        Stay(1);
        Assert.Equal(EBattleModelState.AcceptBuildingWonder, Model.modelState);
        ConstructWonderPIAction Answer(int index, EWonderType type, int level) => new(1, index, type, level, false, "", false);
        Assert.Equal(GameOPResultCode.Battle_WonderCannotConstructOrUpgrade, Answer(1, EWonderType.MissileBase, 2).CheckAction(controller));
        Assert.Equal(GameOPResultCode.Battle_SundryIndexNotExist, Answer(2, EWonderType.MissileBase, 1).CheckAction(controller));
        Assert.Equal(GameOPResultCode.Success, Answer(1, Model.arenaData!.GetAllowWonderType()[0], 1).CheckAction(controller));

        // Player 1 makes the choice but builderIndex names player 2, and the log must count the
        // building for 2. The wonder belongs to team 1 either way.
        var build = new BuildWonderDA(1, 1, EWonderType.MissileBase, 1, false, false, "", false) { builderIndex = 2 };
        build.ExcuteOutside(Model);
        Assert.Equal((1, 1, 1), (wonder.ownRace, wonder.level, Model.logger.GetIntLog(ELogType.BuildWonder, 2)));
        // The undo must restore all three: no owner, which is -1, level 0 and the kind Empty.
        build.UndoOutside(Model);
        Assert.Equal((-1, 0, EWonderType.Empty), (wonder.ownRace, wonder.level, wonder.wonderType));
    }

    [Fact]
    public void AMissileBaseHitsEveryEnemyOfItsOwnersWhoeverStops()
    {
        // Player 2, an enemy of the owners, stops there. Player 1 must lose just as much without
        // being there, and the owner nothing.
        Own(EWonderType.MissileBase, 1, team: 0);
        Stay(2);
        Assert.Equal(5000, Player(0).currentLife);
        Assert.True(Player(1).currentLife < 5000);
        Assert.Equal(Player(1).currentLife, Player(2).currentLife);
    }

    [Theory]
    [InlineData(null)]
    [InlineData(true)]
    [InlineData(false)]
    public void AMissileBasesTextNamesTheDamageThatItDoesNow(bool? isOwn)
    {
        // A stop at a tactic center raises the attack of its owners, team 1. Their missile base
        // then does more than its plain damage, and the text shown to player 1 has to count that,
        // whatever isOwn says.
        Own(EWonderType.TacticCenter, 3, team: 1);
        Stay(0);
        Own(EWonderType.MissileBase, 1, team: 1);
        Stay(0);
        var text = WonderExcelManager.Instance.GetDataByID(nameof(EWonderType.MissileBase))!.GetDescWithLevelInBattle(1, power: 1, Player(1), isOwn);
        // The expected number is measured from the life that player 0 lost. The space before it
        // keeps a longer number with the same ending from matching.
        Assert.Contains($" {5000 - Player(0).currentLife} damage", text);
    }

    [Fact]
    public void FinancialCentersShareAndTacticCentersAddUp()
    {
        Own(EWonderType.FinancialCenter, 1, team: 1);
        // The visitor gains nothing, and both owners gain the same.
        Stay(0);
        Assert.Equal(40, Player(0).currentMana);
        Assert.True(Player(1).currentMana > 40 && Player(1).currentMana == Player(2).currentMana);

        Own(EWonderType.TacticCenter, 1, team: 0);
        Stay(1);
        var once = Assert.IsType<TacticCenterBuff>(Assert.Single(Player(0).buffCarrier.buffDictionary.Values)).ATK_Value;
        Stay(1);
        // A second visit adds to the same buff and makes no new one. ATK_Value is the total, and
        // gain is what the latest visit added.
        var twice = Assert.IsType<TacticCenterBuff>(Assert.Single(Player(0).buffCarrier.buffDictionary.Values));
        Assert.Equal((2 * once, (int)once), (twice.ATK_Value, twice.gain));
    }

    [Fact]
    public void TheEarlierRulesActForOnePlayer()
    {
        var rules = WonderActionGetter.Instance;
        void Run(OnStayDelegate rule, int player) => rule(Player(player), Model, wonder).ForEach(action => action.ExcuteOutside(Model));

        // The owner's own visit hits the player that the stored random value picks.
        Own(EWonderType.MissileBase, 1, team: 0);
        // 0.9 lies in the upper half, which picks the second of the two enemies, player 2.
        Model.storedRandomValues = [0.9];
        // Player 2 needs a slot apart from player 1's, so that the result shows which of the two
        // was picked.
        var apart = Model.mapData.First(slot => slot != Player(1).currentSlot);
        Put(2, apart.x, apart.y, EDirection.Right);
        Run(rules.OnStay_MissileBase_OLD, 0);
        Assert.Equal([false, false, true], Model.players.Select(static player => player.currentLife < 5000));

        // Here only player 1 of team 1 gains, though player 2 belongs to it as well. The current
        // rule would pay both.
        Own(EWonderType.FinancialCenter, 1, team: 1);
        Run(rules.OnStay_FinancialCenter_OLD, 0);
        Assert.Equal([false, true, false], Model.players.Select(static player => player.currentMana > 40));

        Own(EWonderType.TacticCenter, 1, team: 1);
        Run(rules.OnStay_TacticCenter_OLD, 0);
        Assert.Equal([0, 1, 0], Model.players.Select(static player => player.buffCarrier.buffDictionary.Count));
    }
}
