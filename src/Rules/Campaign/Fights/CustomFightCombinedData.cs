/*
 * Looks up the table rows of a scripted fight from a campaign id or a fight id. The constructor
 * reads the campaign row if needed, then InitCustomFight loads the fight row, the AI personality
 * and both sides. A failed lookup of the campaign or fight ends the chain and leaves the later
 * fields null, so check isCustomFightValid before using the rows.
 */
namespace ZarnGame;

/// <summary>The rows that one scripted fight needs. Those that the tables lack are <c>null</c>.</summary>
public class CustomFightCombinedData
{
    /// <summary>Empty for a fight without a campaign.</summary>
    public string campaignId = "";

    public CampaignExcelEntity? campaignExcel;
    public string customFightID = "";
    public CustomFightExcelEntity? customFightExcelEntity;
    public AI_PersonalityExcelEntity? aiPersonalityExcel;
    public CustomFightCombined_PlayerData? playerBattleData;
    public CustomFightCombined_PlayerData? enemyBattleData;

    public CustomFightCombinedData(string id, bool isCampaignId)
    {
        if (isCampaignId)
        {
            campaignId = id;
            campaignExcel = CampaignExcelManager.Instance.GetDataByID(id);
        }
        // A campaign id without a row gives null here, so InitCustomFight does not run and
        // customFightID stays empty.
        if ((isCampaignId ? campaignExcel?.customFightID : id) is { } fightId) InitCustomFight(fightId);
    }

    /// <summary>
    /// The campaign and AI personality rows are not tested, so either can be null in a valid fight.
    /// </summary>
    public bool isCustomFightValid => customFightExcelEntity != null && playerBattleData is { isValid: true } && enemyBattleData is { isValid: true };

    public void InitCustomFight(string fightId)
    {
        customFightID = fightId;
        if ((customFightExcelEntity = CustomFightExcelManager.Instance.GetDataByID(fightId)) is not { } fight) return;
        aiPersonalityExcel = AI_PersonalityExcelManager.Instance.GetDataByID(fight.aiPersonality);
        playerBattleData = new(fight.playerBattleData);
        enemyBattleData = new(fight.aiBattleData);
    }
}
