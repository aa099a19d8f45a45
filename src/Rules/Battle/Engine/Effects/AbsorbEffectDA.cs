/*
 * Links several source players to one target and calls for a death check.
 */
namespace ZarnGame;

public class AbsorbEffectDA : DisplayActionBase
{
    public List<int> from_player;
    public int to_player;

    public AbsorbEffectDA(List<int> fromPlayers, int toPlayer)
    {
        from_player = fromPlayers;
        to_player = toPlayer;
    }

    public override bool ShouldCheckDeath => true;
}
