namespace ZarnGame;

/// <summary>The actions of a blast: its smoke, its victims and the NPCs it reaches.</summary>
public static class ExplosionComputer
{
    public static List<DisplayActionBase> getExplosionDAList(
        BattleModel model, MapGridSlot slot, EDirection direction, DistanceStruct area, DamageData damageData,
        TriggerEvent triggerEvent, int casterIndex, bool isDirectDamage, bool onlyCreateMiddle = false,
        bool forceAllToTriggerInMiddle = false, bool allowTeamKill = false) => throw new NotImplementedException();

    public static List<DisplayActionBase> ExplodeNPC(BattleModel model, MapGridSlot slot, EDirection direction, DistanceStruct area) =>
        throw new NotImplementedException();
}
