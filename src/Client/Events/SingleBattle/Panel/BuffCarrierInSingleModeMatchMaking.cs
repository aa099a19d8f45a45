/*
 * Turns buff records into icons through Init, and sets their ticks in RefreshAllCheckMarks, which
 * has to run again after the deck or the icons change.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>An event battle's starting buffs as a row of icons, with a tick on each that concerns the chosen deck.</summary>
[NeedsRect]
public class BuffCarrierInSingleModeMatchMaking : Component
{
    [Part] private SingleBuffIconInSingleModeMatchMaking buffPre = null!;

    [NotCopied] private readonly List<SingleBuffIconInSingleModeMatchMaking> populatedBuffIcons = [];
    [NotCopied] private List<SingleBattleStartingBuffDBEntity>? startBuffs;

    public void Init(List<SingleBattleStartingBuffDBEntity>? buffs, Action<SingleBuffIconInSingleModeMatchMaking>? onPress)
    {
        // With the same buffs the icons stay as they are, and so does their onPress action from
        // the earlier call.
        if (IsTheSamePassInData(buffs)) return;
        // Must be set before the fill, since GetAllSeperatedBuffs reads it.
        startBuffs = buffs;
        populatedBuffIcons.Fill(buffPre, GetAllSeperatedBuffs(), (icon, buff) =>
        {
            icon.SetData(buff);
            icon.onPressDele = onPress;
        });
    }

    /// <summary>
    /// Compares by position, so the same buffs in another order count as new. Two empty lists are
    /// the same, but null is never the same as anything, so passing it to Init rebuilds the row
    /// with no icons.
    /// </summary>
    public bool IsTheSamePassInData(List<SingleBattleStartingBuffDBEntity>? buffs) =>
        buffs is not null && startBuffs?.Count == buffs.Count && startBuffs.Zip(buffs).All(static pair => pair.First.IsSame(pair.Second));

    /// <summary>One buff for each card of each record that the player gets.</summary>
    public List<VariableAbilityBuffBase> GetAllSeperatedBuffs() =>
    [
        .. from record in startBuffs ?? []
           where record.buffOwner != OwnerOfBuff_SingleBattle.AI
           let buffClass = SpecialGeneralBuffExcelManager.Instance.GetDataByID(record.specialGeneralBuffId)?.buffClass ?? ""
           from index in Enumerable.Range(0, record.intParamList.Count)
           let buff = CardDataParser.Instance.GetVariableBuffClassByName(buffClass, record, index)
           where buff is not null
           select buff,
    ];

    public void RefreshAllCheckMarks(DeckDBEntity? deck)
    {
        foreach (var icon in populatedBuffIcons) icon.SetCheckMark(icon.buff?.GetBuffIsActive(deck) == true);
    }
}
