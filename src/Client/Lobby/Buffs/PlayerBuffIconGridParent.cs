/*
 * Builds the row of icons from the player's buffs, leaving out those without a table row, and
 * hides itself while the backpack isn't open to the player.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>A row of the player's account buffs. Before a battle it also offers those that the player lacks.</summary>
[NeedsRect]
public class PlayerBuffIconGridParent : Component
{
    [Part] public PlayerBuffIcon singleBuffIcon = null!;
    [NotCopied] public readonly List<PlayerBuffIcon> buffIconList = [];

    public void RefreshAllBuff(EPlayerBuffIconType place)
    {
        var player = Player;
        Object.Active = player.IsBackPackOpen();
        if (!Object.Active) return;

        var buffs = player.playerBuffs.Values.Where(static buff => buff.excel is not null).ToList();
        if (place == EPlayerBuffIconType.InDoubleNewMatchMakingPanel)
        {
            // Compared by group, so holding one buff of a group keeps its other buffs from being
            // offered.
            var held = buffs.Select(static buff => buff.excel!.BuffGroupID).ToHashSet();
            // These records get no end time, so their icons find no minutes left and become
            // shortcuts to the backpack.
            buffs.AddRange(PlayerBuffExcelManager.Instance.GetList()
                .Where(row => !held.Contains(row.BuffGroupID))
                .Select(row => new PlayerBuffDBEntity { PlayerKey = player.playerDBEntity!.PlayerKey, BuffID = row.BuffID }));
        }
        buffIconList.Fill(singleBuffIcon, buffs, (icon, buff) => icon.SetData(buff, place));
    }
}
