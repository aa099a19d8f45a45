/*
 * Addresses a dummy by its Guid instead of a player by index; IsCreated starts out false.
 */
namespace ZarnGame;

public class PutEffectOnPlayerDummyDA : DisplayActionBase
{
    public Guid PlayerDummyGuid;
    public string EffectName;
    public TeamType TeamType;
    public bool IsCreated;

    public PutEffectOnPlayerDummyDA(Guid dummyGuid, string effectName, TeamType teamType)
    {
        PlayerDummyGuid = dummyGuid;
        EffectName = effectName;
        TeamType = teamType;
    }
}
