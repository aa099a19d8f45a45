namespace ZarnGame;

/// <summary>Finds where a throw would lead a player: they walk on a copy of the battle, which meets all that lies on the way.</summary>
public static class WalkForecast
{
    /// <param name="model">The data model, on which rules can run.</param>
    /// <param name="steps">What the dice show together.</param>
    /// <returns>The slots of the walk, the player's own first; one list for each way that they could choose at forks.</returns>
    public static List<List<MapGridSlot>> WaysOf(BattleModel model, int playerIndex, int steps)
    {
        var player = model.players[playerIndex];
        if (player.currentSlot is not { } start || !start.neighborSlot.ContainsKey(player.currentDirection)) return [];
        var walk = new Walk(model, playerIndex, steps, [start.GetCoordinate()]);
        walk.Go();
        return [.. walk.Ends().Select(way => way.ConvertAll(place => model.mapData.getSlot(place)!))];
    }

    /// <summary>A battle that goes no further than the end of one walk.</summary>
    private sealed class Walk : BattleController
    {
        /// <summary>Nobody dies on the way: whether they would may depend on a rival's secret.</summary>
        private const int EndlessLife = 1_000_000;

        private readonly int walkerIndex;
        private readonly List<MapSlotCoordinate> way;
        private readonly List<Walk> branches = [];

        public Walk(BattleModel model, int walkerIndex, int steps, List<MapSlotCoordinate> way)
        {
            this.walkerIndex = walkerIndex;
            this.way = way;
            battleSetting = new();
            dataModel = model.CopyLazilyToPlayOn();
            dataModel.modelState = EBattleModelState.WaitingSystemAction;
            foreach (var player in dataModel.players) player.currentLife = EndlessLife;
            Walker.remainStep = steps;
        }

        private PlayerBase Walker => dataModel.players[walkerIndex];

        public void Go()
        {
            MainSequence_StartMoveSteps(Walker);
            if (dataModel.LastDA(typeof(SelectDirectionDA)) is not SelectDirectionDA fork) return;
            foreach (var direction in fork.direction)
            {
                var branch = new Walk(dataModel, walkerIndex, Walker.remainStep, [.. way]);
                branch.Walker.isMoving = true;
                branch.EnqueueDisplayAction(new SetDirectionDA(walkerIndex, direction, isSkill: false, isClockwise: false));
                branch.Go();
                branches.Add(branch);
            }
        }

        public IEnumerable<List<MapSlotCoordinate>> Ends() => branches.Count == 0 ? [way] : branches.SelectMany(static branch => branch.Ends());

        public override bool EnqueueDisplayAction(DisplayActionBase da)
        {
            var stops = base.EnqueueDisplayAction(da);
            displayActionQueue.Clear();
            if (da is MoveOneStepDA step && step.playerIndex == walkerIndex) way.Add(step.toSlot.GetCoordinate());
            return stops;
        }

        /// <summary>What the last slot does comes after the walk.</summary>
        public override void MainSequence_TriggerCurrentSlotNPC(PlayerBase player) { }
    }
}
