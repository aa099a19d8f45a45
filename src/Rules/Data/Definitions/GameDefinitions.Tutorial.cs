/*
 * Chooses the campaign battle in which a player's tutorial starts, and the list of earlier first
 * battles, by the tutorial version found in the player's data.
 */
namespace ZarnGame;

public partial class GameDefinitions
{
    public const int NewestTutorial = 6;

    private static readonly List<string> oldFirstBattlesOfFourCards = ["MixTutorial_half_1", "MixTutorial_1", "MixTutorial_NewPellow"];

    /// <summary>The campaign that a new player fights first.</summary>
    public string Get_FIRST_CAMPAIGN_BATTLE_ID(PlayerData playerData)
    {
        if (playerData.IsInFourCardTutorialVersion) return FIRST_CAMPAIGN_BATTLE_ID_FourCard;
        var type = playerData.playerDBEntity?.tutorialType ?? 0;
        var fightLine = playerData.playerDBEntity?.tutorialFightLine ?? 0;
        if (type == NewestTutorial && fightLine == TUTORIAL_LINE_VER_1_0_Old) return FIRST_CAMPAIGN_BATTLE_ID;
        // The first entry listed for the type and fight line decides; a null list or campaignId
        // gives the default battle.
        return CampaignMissionChainExcelManager.Instance.GetAllTutorialByTypeAndFightLine(type, fightLine)?[0].campaignId ?? FIRST_CAMPAIGN_BATTLE_ID;
    }

    /// <summary>The first battles of earlier tutorials.</summary>
    public List<string> Get_OLD_FIRST_CAMPAIGN_BATTLE_ID_LIST(PlayerData playerData) =>
        playerData.IsInFourCardTutorialVersion ? oldFirstBattlesOfFourCards : OLD_FIRST_CAMPAIGN_BATTLE_ID_LIST;
}
