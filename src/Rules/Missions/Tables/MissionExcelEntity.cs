using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A mission or achievement.</summary>
[ProtoContract]
public class MissionExcelEntity : DataWithID<string>
{
    [ProtoMember(1)] public string id { get; init; } = "";
    [ProtoMember(10)] public EMissionType missionType { get; init; }
    [ProtoMember(12)] public float chance { get; init; }
    [ProtoMember(15)] public EMissionRuleType ruleType { get; init; }
    [ProtoMember(20)] public string missionGroup { get; init; } = "";
    [ProtoMember(25)] public string secondParam { get; init; } = "";
    [ProtoMember(26)] public string thirdParam { get; init; } = "";
    [ProtoMember(27)] public string fourthParam { get; init; } = "";
    [ProtoMember(30)] public int baseRequireProgress { get; init; }
    [ProtoMember(31)] public float rankRequireProgress { get; init; }
    [ProtoMember(40)] public string rewardPoolId { get; init; } = "";
    [ProtoMember(50, IsRequired = true)] public IntRange requireArenaLevel { get; init; } = new();
    [ProtoMember(60, IsRequired = true)] public IntRange requirePlayerLevel { get; init; } = new();
    [ProtoMember(70)] public bool isShowInCampaign { get; init; }
    [ProtoMember(80)] public bool IsHideAchieve { get; init; }
    [ProtoMember(81)] public bool IsUniqueAchieve { get; init; }
    [ProtoMember(82)] public List<string> ShowWhenPassMission { get; init; } = [];
    [ProtoMember(100)] public bool isEnable { get; init; }
    [ProtoMember(110)] public string missionAnimPrefab { get; init; } = "";
    [ProtoMember(120)] public float completeWaitForNextDATime { get; init; }

    public override string ID => id;

    public string name => Localizer.GetLocalization("MissionNameCategory", id, isShowErrorLog: true);
    public string desc => FillNumbers(Localizer.GetLocalization("MissionDescCategory", id, isShowErrorLog: true));

    /// <summary>Whether it counts what is done in any battle of the account's, which friendly and solo battles are not.</summary>
    public bool CountsRegularBattles => missionType == EMissionType.DailyNormal && missionGroup is "Battle" or "Action" && ruleType
        is not (EMissionRuleType.AttendBattle_WithType or EMissionRuleType.Victory_WithType)
        and not (EMissionRuleType.AttendBattle_AnyFriend or EMissionRuleType.Victory_AnyFriend);

    /// <summary>What a campaign says of its quest.</summary>
    public string GetCampaignQuest_Desc() => desc;

    /// <summary>Fills in what this row asks for, so that a text never names another number than the rule.</summary>
    public string FillNumbers(string text) => text
        .Replace("{goal}", $"{baseRequireProgress}")
        .Replace("{param}", secondParam)
        .Replace("{place}", thirdParam)
        .Replace("{hero}", int.TryParse(secondParam, out int card) ? BaseCardExcelManager.Instance.GetDataByID(card)?.cardName : "");

    /// <summary>How much it asks for; the crown's demands grow by a ratio, others by an amount for each arena.</summary>
    public int getRequireProgress(int arenaLevel)
    {
        var steps = Math.Max(0, arenaLevel - 1);
        return missionType == EMissionType.CrownChest
            ? (int)Math.Round(baseRequireProgress * Math.Pow(rankRequireProgress, steps), MidpointRounding.ToEven)
            : (int)(rankRequireProgress * steps + baseRequireProgress);
    }
}

public enum EMissionType
{
    NotAssign = 0,
    MissionChest = 1,
    DailyFree = 2,
    DailyNormal = 3,
    CrownChest = 4,
    BattleCampaign = 10,
    AccuPayment = 11,
    PreloginReward = 12,
    MedalAchieve = 15,
}
