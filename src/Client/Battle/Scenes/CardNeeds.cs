namespace ZarnGame.Client;

/// <summary>What the first player needs so that most cards find a target.</summary>
public static class CardNeeds
{
    public const int Mana = 60;
    private const int Demon = 15;
    private const int StepsToRival = 2;
    private const int WonderLevel = 2;
    private const int TurnsToLive = 3;

    public static void GiveMana(BattleController battle)
    {
        foreach (var model in (BattleModel[])[battle.dataModel, battle.runtimeModel]) model.players[0].currentMana = Mana;
    }

    /// <summary>Gives mana at once.</summary>
    /// <param name="cards">The ids that are still to be played. If they only reach back, the rival stands there.</param>
    /// <returns>What the battle has to show first: a rival nearby who has something to lose, a bomb or a god on the road, and a wonder for each side.</returns>
    public static List<DisplayActionBase> Give(BattleController battle, List<int> cards)
    {
        GiveMana(battle);
        var (map, self, rival) = (battle.dataModel.mapData, battle.dataModel.players[0], battle.dataModel.players[1]);
        var reachBack = cards.Count > 0 && cards.TrueForAll(static id => BaseCardExcelManager.Instance.GetDataByID(id)?.GetArea().rule.IsRear() == true);
        var side = reachBack ? EDistanceRule.Rear_NoSelf : EDistanceRule.Front_NoSelf;
        var road = MapDistanceComputer.GetAllowPosition(map, self.Place, self.currentDirection, new(side, StepsToRival));
        List<DisplayActionBase> actions =
        [
            new TeleportToPosDA(
                1, road[0].x, road[0].y, map.GetTargetDirection_WithClockwise(road[0], rival.currentClockDirection),
                isSkill: false, shouldShowDest: false, specialEffName: "", showSecondEffect: false, changeCharSortingLayer: true),
        ];
        NPCBase npc = cards.Contains(GameDefinitions.Instance.CARD_ID_CallUpGod)
            ? new GodDemonNPC(Demon, 1)
            : new BasicBombNPC(new() { originValue = 1, casterIndex = 1 }, new(EDistanceRule.NoDistance, 0), TurnsToLive);
        if (road[^1].slotNPC is null) actions.Add(new CreateNPCAtPosDA(road[^1].GetCoordinate(), npc, 1, level: 1));
        if (!rival.buffCarrier.buffDictionary.Values.OfType<WallBuff>().Any())
            actions.AddRange(rival.buffCarrier.AddBuff(new WallBuff(TurnsToLive, 1, EBuffType.None, 1), battle.dataModel));
        // A card may have taken or broken a player's wonder.
        var wonders = map.runtimeWonderObjects.Values;
        var homeless = Enumerable.Range(0, 2).Where(player => wonders.All(wonder => wonder.ownRace != player));
        foreach (var (owner, wonder) in homeless.Zip(wonders.Where(static wonder => wonder.ownRace == -1)))
        {
            actions.Add(new BuildWonderDA(
                owner, wonder.index, EWonderType.TacticCenter, WonderLevel, isNotBuild: false, isServerForceAction: false,
                self.GetWonderSkinId(EWonderType.TacticCenter), manaNotEnoughToBuild: false) { builderIndex = owner });
        }
        return actions;
    }
}
