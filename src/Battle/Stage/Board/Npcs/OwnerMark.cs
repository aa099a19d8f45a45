using Engine;

namespace ZarnGame.Battle;

/// <summary>A ring and a pennant in the colour of the player who placed an NPC.</summary>
public class OwnerMark : Component
{
    /// <param name="owner"><c>null</c> hides the mark.</param>
    public void Show(PlayerBase? owner, ClientBattleControllerBase battle)
    {
        Object.Active = owner is not null;
        if (owner is null) return;

        var viewer = battle.GetSelfPlayerBase() ?? battle.runtimeModel.players[0];
        GetComponent<SpriteRenderer>()!.Color = battle.Get_PlayerColor(owner, viewer.IsAllyOf(owner));
    }
}
