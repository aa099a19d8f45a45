using Engine;

namespace ZarnGame.Battle;

/// <summary>Follows a boss like a life bar but shows only the name: a boss is fought for points, and its life is never shown.</summary>
public class UI_SingleBattleBossHPBar : UI_HPBar
{
    public override void InitHPBar(PlayerBase player, Transform anchorPoint, bool isSelf, int totalPlayer, bool hasSides = true)
    {
        Attach(player, anchorPoint);
        nameText.Color = (isSelf ? BattleDisplayUtilities.BATTLE_ALLY_HP_NAME : BattleDisplayUtilities.BATTLE_RIVAL_HP_NAME).Lighter(0.6f);
    }

    public override void SetHPValue(PlayerBase player)
    {
    }
}
