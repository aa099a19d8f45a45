using Morvia.Game.EntityData;
using Rule = ZarnGame.EMissionRuleType;

namespace ZarnGame.Content;

/// <summary>What missions and quests compare their parameters with, which depends on their rule.</summary>
internal sealed class MissionParameterReferences : IContentReferences
{
    public void Check(ReferenceChecker check) => check.Each<MissionExcelEntity>(row =>
    {
        Action<string> checkSecond = row.ruleType switch
        {
            Rule.UseCard_WithRarity or Rule.GainCard_WithRarity or Rule.UnionDonate_DonateRarity => check.Member<CardRarityType>,
            Rule.AttendBattle_WithType or Rule.Victory_WithType => check.Member<EGameMode>,
            Rule.DealDamage_InCampaignQuest or Rule.PlayerDodgeDamageSource_InCampaignQuest => check.Member<EDamageSourceType>,
            Rule.PlayerTriggerNPC_InCampaignQuest or Rule.EnemyTriggerNPC_InCampaignQuest => check.Member<ENPCType>,
            Rule.PlayerDodgeNPC_InCampaignQuest or Rule.ClearNPC_Accumulation_InCampaignQuest => check.Member<ENPCType>,
            Rule.TriggerWonder_InCampaignQuest or Rule.BuildWonder_InCampaignQuest => check.Member<EWonderType>,
            Rule.StayOnSlot_InCampaignQuest or Rule.EnemyStayOnSlot_InCampaignQuest => check.Class<MapSlotEffectBase>,
            Rule.TutorialStayOnGloveSlot3_InCampaignQuest => check.Class<MapSlotEffectBase>,
            Rule.PassChestSlot_InCampaignQuest => check.Member<MapSlotChestType>,
            Rule.GetBuff_InCampaignQuest => check.Row<BuffExcelEntity>,
            Rule.MedalAchieveBase_WinWithSpecificChar or Rule.MedalAchieveBase_ContWinWithSpecificChar => check.Row<CharCardExtendExcelEntity>,
            _ => check.Number,
        };
        if (row.secondParam != PlayerMissionDBEntity.NoParameter) CellConverter.StringToStringList(row.secondParam).ForEach(checkSecond);

        Action<string> checkThird = row.ruleType switch
        {
            Rule.DealDamage_InCampaignQuest or Rule.PlayerDodgeDamageSource_InCampaignQuest => check.Member<EDamageProgressType>,
            Rule.TutorialStayOnGloveSlot3_InCampaignQuest => check.Member<ENPCType>,
            _ => check.Number,
        };
        if (row.thirdParam != "") checkThird(row.thirdParam);
        check.Require(row.fourthParam == "" || bool.TryParse(row.fourthParam, out _), "fourthParam is true, or empty");
    });
}
