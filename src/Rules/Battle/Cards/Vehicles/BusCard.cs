namespace ZarnGame;

/// <summary>Carries its user along the track and runs over whoever stands there.</summary>
public class BusCard : AbstractZarnCardBase
{
    public virtual string CarPrefabName => GameDefinitions.Instance.Bus;

    protected override List<DisplayActionBase> GetEffects(BattleModel model, UsingCardInput input)
    {
        var caster = GetCaster(model, input);
        var (start, numbers) = (caster.currentSlot!, cardLevelExcel!);
        List<MapGridSlot> route =
        [
            start,
            .. MapDistanceComputer.GetAllowPosition(
                model.mapData, input.targetSlot, caster.currentDirection, new DistanceStruct(GetArea().rule, (int)numbers.param1 + 1)),
        ];
        // The slot after the last one only says where the ride ends.
        var end = route[^2];
        return
        [
            new New_PlayerLeaveSlotDA(caster.playerIndex),
            Vanish(input.targetPlayerIndex, caster),
            new ZephineActiveSkillDA(caster.playerIndex, CarPrefabName, null, 0),
            .. Ride(route, caster, model),
            new ShowToPosDA(
                input.targetPlayerIndex, end.x, end.y, model.mapData.GetTargetDirection_WithClockwise(end, caster.currentClockDirection),
                isSkill: false, shouldShowDest: true, specialEffName: ""),
            new WalkingAnimationRemoveDA(CarPrefabName, 0),
            .. PriceAndBonus(caster, model),
            new New_PlayerStayAtSlotDA(caster.playerIndex, end.GetCoordinate()),
        ];
    }

    protected override List<DisplayActionBase> GetForecast(BattleModel model, UsingCardInput input) => useThisCard(model, input);

    IEnumerable<DisplayActionBase> Ride(List<MapGridSlot> route, PlayerBase caster, BattleModel model)
    {
        int damage = (int)cardLevelExcel!.param4;
        for (int i = 0; i < route.Count - 2; i++)
        {
            yield return Drive(CarPrefabName, route[i], route[i + 1], caster.playerIndex);
            if (damage == 0) continue;
            foreach (var player in route[i + 1].GetPlayersOnSlot(model))
            {
                if (player.playerIndex == caster.playerIndex) continue;
                yield return new ReceiveDamageDA(player.playerIndex, new DamageData(EDamageSourceType.TrafficAccident)
                {
                    damageType = EDamageType.NormalDamage, originValue = damage, casterIndex = caster.playerIndex,
                });
            }
        }
    }

    IEnumerable<DisplayActionBase> PriceAndBonus(PlayerBase caster, BattleModel model)
    {
        var numbers = cardLevelExcel!;
        if ((int)numbers.param2 != 0) yield return PayLife(caster, (int)(numbers.param2 / 100 * caster.currentLife));
        if ((int)numbers.param3 == 0) yield break;
        var bonus = new GodFortune_AccumulateBuff(caster.playerIndex, 1, (int)numbers.param3);
        foreach (var action in caster.buffCarrier.AddBuff(bonus, model, casterIndex: int.MinValue, shouldExclusive: false)) yield return action;
    }
}
