/*
 * Links source players to a target point, where AbsorbEffectDA names a target player instead.
 */
namespace ZarnGame;

public class AbsorbEffectSimulationDA : DisplayActionBase
{
    public List<int> FromPlayers;
    public float TargetX;
    public float TargetY;

    public AbsorbEffectSimulationDA(List<int> fromPlayers, float targetX, float targetY)
    {
        FromPlayers = fromPlayers;
        TargetX = targetX;
        TargetY = targetY;
    }
}
