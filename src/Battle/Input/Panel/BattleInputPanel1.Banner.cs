using Engine;

namespace ZarnGame.Battle;

public partial class BattleInputPanel1
{
    /// <summary>False while the turn's banner is shown; lessons wait for it.</summary>
    [NotCopied] public bool isNotPlayingTurnStart;
}
