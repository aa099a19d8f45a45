using Engine;

namespace ZarnGame.Battle;

/// <summary>One line under a history entry. It is told from the target's side, so actor and target change places.</summary>
[NeedsRect]
public class SingleSubHistroyItem : Component
{
    [Part] public Text describe_text = null!;

    public void SetData(BattleHistory row) => describe_text.Content = HistoryText.Describe(
        row, HistoryText.NameOf(row.receiver), HistoryText.NameOf(row.caster), HistoryText.ColorOf(row.receiver), HistoryText.ColorOf(row.caster));
}
