/*
 * Holds one mission of a player as it is serialized, and joins it to its two table rows. The ids
 * are stored, while excelEntity and rewardExcelEntity find the rows on first use and keep them.
 * The mission row's rule type then decides where progress comes from, how param1 is read and how
 * the texts are filled in. CheckMissionIsFinishable compares GetProgress with GetRequrieProgress,
 * so both must keep using the same scale.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>A player's mission.</summary>
[ProtoContract]
public class PlayerMissionDBEntity
{
    public const string NoParameter = "None";

    /// <summary>
    /// Neither cached row is serialized, so a decoded mission looks them up again. A row once found
    /// is kept, so set mission_id and rewardId before the first read; a failed lookup is not kept
    /// and is tried again.
    /// </summary>
    private MissionExcelEntity? mExcelEntity;
    private MissionRewardExcelEntity? mRewardExcelEntity;

    [ProtoMember(10)] public int Key { get; set; }
    [ProtoMember(20)] public string PlayerKey { get; set; } = "";
    [ProtoMember(30)] public EMissionType mission_type { get; set; }
    [ProtoMember(40)] public string mission_id { get; set; } = "";
    [ProtoMember(50)] public string rewardId { get; set; } = "";
    /// <summary>A card, a character, or several characters joined by ":".</summary>
    [ProtoMember(55)] public string param1 { get; set; } = "";
    /// <summary>The player's arena when they got it.</summary>
    [ProtoMember(60)] public int rewardArenaLv { get; set; }
    [ProtoMember(65)] public int progress { get; set; }
    [ProtoMember(70)] public bool isFinish { get; set; }
    /// <summary>The player has seen it.</summary>
    [ProtoMember(80)] public bool isCheck { get; set; }
    [ProtoMember(90)] public DateTime createTime { get; set; }

    public PlayerMissionDBEntity() { }

    /// <summary>Copies another mission's current state.</summary>
    public PlayerMissionDBEntity(PlayerMissionDBEntity other)
    {
        Key = other.Key;
        PlayerKey = other.PlayerKey;
        mission_type = other.mission_type;
        mission_id = other.mission_id;
        // Taking over the cached rows along with their ids spares the copy a second lookup.
        mExcelEntity = other.mExcelEntity;
        rewardId = other.rewardId;
        mRewardExcelEntity = other.mRewardExcelEntity;
        param1 = other.param1;
        rewardArenaLv = other.rewardArenaLv;
        progress = other.progress;
        isFinish = other.isFinish;
        isCheck = other.isCheck;
    }

    /// <summary><c>null</c> if the mission has no table row.</summary>
    public MissionExcelEntity? excelEntity => mExcelEntity ??= MissionExcelManager.Instance.GetDataByID(mission_id);

    public MissionRewardExcelEntity? rewardExcelEntity => mRewardExcelEntity ??= MissionRewardExcelManager.Instance.GetDataByID(rewardId);

    public bool isValid => excelEntity != null && rewardExcelEntity != null;

    /// <summary>
    /// The goal depends on the stored rewardArenaLv, so it doesn't move when the player later
    /// reaches another arena. With a base of 10, a step of 2 and arena 3, a mission other than a
    /// crown chest asks for 2 * 2 + 10 = 14.
    /// </summary>
    public int GetRequrieProgress() => excelEntity?.getRequireProgress(rewardArenaLv) ?? 0;

    /// <summary>
    /// The stored progress counts only for rules without a case of their own. AlwaysSuccess returns
    /// the goal itself, so the comparison holds whatever the goal is. MissionPoint reads the
    /// player's points and caps them at the goal: 7 points towards a goal of 5 give 5.
    /// </summary>
    public int GetProgress(PlayerData playerData) => excelEntity?.ruleType switch
    {
        EMissionRuleType.AlwaysSuccess => GetRequrieProgress(),
        EMissionRuleType.AlwaysFail => 0,
        EMissionRuleType.MissionPoint => Math.Min(playerData.playerDBEntity?.MissionPoint ?? 0, GetRequrieProgress()),
        _ => progress,
    };

    public bool CheckMissionIsFinishable(PlayerData playerData) => GetProgress(playerData) >= GetRequrieProgress();

    /// <summary>
    /// The name goes through string.Format even without a card, so literal braces in it must be
    /// doubled. GetMissionDesc formats only when it has names to put in.
    /// </summary>
    public string GetMissionName() => string.Format(excelEntity?.name ?? "", HasCard ? CardName(CardId) : "");

    public string GetMissionDesc()
    {
        var text = excelEntity?.desc ?? "";
        if (HasCard) return string.Format(text, CardName(CardId));
        // The pattern needs at least two parsed ids and ignores further ones; with fewer, the text
        // is returned unformatted.
        return excelEntity?.ruleType == EMissionRuleType.DamageWithTwoChar && getIntIdFromParam() is [var first, var second, ..]
            ? string.Format(text, CardName(first), CardName(second))
            : text;
    }

    public List<int> getIntIdFromParam() => getIntIdFromParam(param1);

    /// <summary>Parses numbers up to the first piece that isn't one.</summary>
    public static List<int> getIntIdFromParam(string? text)
    {
        var ids = new List<int>();
        if (text is null or NoParameter) return ids;
        foreach (var piece in text.Split(':'))
        {
            // Stopping here keeps the ids read so far: "12:x:7" gives only 12, and a text that
            // starts with no number gives an empty list.
            if (!int.TryParse(piece, out int id)) break;
            ids.Add(id);
        }
        return ids;
    }

    public override string ToString() => $"key={Key},Pkey={PlayerKey},id={mission_id},reward={rewardId},param={param1},progress={progress}";

    /// <summary>Whether <see cref="param1"/> is the id of one card or character.</summary>
    public bool HasCard => excelEntity?.ruleType is EMissionRuleType.UseCard_Special
        or EMissionRuleType.Victory_WithCard
        or EMissionRuleType.Victory_WithChar
        or EMissionRuleType.AttendBattle_WithCard
        or EMissionRuleType.AttendBattle_WithChar;

    /// <summary>
    /// A joined value such as "12:15" is no single number and gives 0, so read several characters
    /// with getIntIdFromParam.
    /// </summary>
    public int CardId => int.TryParse(param1, out int id) ? id : 0;

    private static string CardName(int id) => BaseCardExcelManager.Instance.GetDataByID(id)?.cardName ?? "";
}
