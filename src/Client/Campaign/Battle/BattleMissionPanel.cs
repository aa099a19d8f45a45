/*
 * Lists the campaign's quests on the first Init, one line each, and then matches the battle's
 * quests to those lines at every progress update. The isInit flag guards it: until Init has had a
 * campaign, updating and showing do nothing. Forget must come before the next battle's Init, or
 * the old lines stay.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Lists all of a campaign's quests at the side of the battle.</summary>
public class BattleMissionPanel : UIBarBase
{
    [Part] public SingleBattleMissionObject template = null!;
    [NotCopied] public readonly List<SingleBattleMissionObject> missions = [];
    [NotCopied] protected bool isInit;

    /// <summary>Only a battle's first call counts.</summary>
    public virtual void Init(CampaignExcelEntity? campaign)
    {
        if (isInit || campaign is null) return;
        isInit = true;
        missions.Fill(template, InCampaignQuestBase.QuestsOf(campaign, playerIndex: 0), static (line, quest) => line.SetDataInBattle(quest.mission));
    }

    /// <summary>Makes the bar ready for another battle.</summary>
    public void Forget() => isInit = false;

    public virtual void UpdateMissionProgress(List<InCampaignQuestBase>? quests)
    {
        if (!isInit) return;
        // Pairs by position and stops at the shorter list, so the quests must keep the order in
        // which Init listed them.
        foreach (var (quest, line) in (quests ?? []).Zip(missions))
        {
            var state = quest.IsPassCampaignQuest();
            if (state == EBattleCampaignState.Success) line.SuccessInBattle(quest);
            else if (state == EBattleCampaignState.Fail) line.FailInBattle(quest);
            else line.UpdateInBattle(quest);
        }
    }

    public virtual void Anim_ShowPanel()
    {
        if (!isInit) return;
        Show();
        container!.Active = true;
    }

    public virtual void Anim_HidePanel()
    {
        if (IsOpen) Hide();
    }
}
