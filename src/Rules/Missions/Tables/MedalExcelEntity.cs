/*
 * Holds the medals with their localized texts, and a manager that keeps only the enabled ones. The
 * texts are looked up on each read rather than stored. medalIntro also reads the mission table, so
 * that the description shows the numbers of the achievement with the same id.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A medal that players wear.</summary>
[ProtoContract]
public class MedalExcelEntity : DataWithID<string>
{
    [ProtoMember(10)] public string MedalID { get; init; } = "";
    [ProtoMember(20)] public string MedalType { get; init; } = "";
    [ProtoMember(30)] public int Level { get; init; }
    [ProtoMember(40)] public string UIImage { get; init; } = "";
    [ProtoMember(50)] public MedalRarity MedalRarity { get; init; }
    [ProtoMember(60)] public TimeSpan Duration { get; init; }
    [ProtoMember(70)] public string EffectID { get; init; } = "";
    [ProtoMember(80)] public string ResourceID { get; init; } = "";
    [ProtoMember(90)] public bool CanDuplicate { get; init; }
    [ProtoMember(95)] public bool IsForever { get; init; }
    [ProtoMember(100)] public bool IsEnable { get; init; }
    [ProtoMember(105)] public bool IsHidden { get; init; }

    public override string ID => MedalID;

    public string medalName => Localizer.GetLocalization("UIMedalName", MedalID);

    /// <summary>How it is earned. The achievement that gives a medal has the same id.</summary>
    public string medalIntro
    {
        get
        {
            // With a goal of 10, "{goal}" in the text becomes "10". A medal without a mission row,
            // which includes one whose mission is disabled, keeps its text unfilled.
            var text = Localizer.GetLocalization("UIMedalDesc", MedalID);
            return MissionExcelManager.Instance.GetDataByID(MedalID)?.FillNumbers(text) ?? text;
        }
    }

    public string Resource => Localizer.GetLocalization("UIMedalDesc", ResourceID);
    public string Effect => Localizer.GetLocalization("UIMedalDesc", EffectID);
}

public sealed class MedalExcelManager : ExcelManager<MedalExcelManager, MedalExcelEntity, string>
{
    /// <summary>Disabled medals are dropped as the table loads.</summary>
    public override bool Init(bool forceInit = false)
    {
        // The rows can only be filtered once the base class has loaded them; when it reports
        // false, nothing is dropped.
        if (!base.Init(forceInit)) return false;
        KeepRows(static medal => medal.IsEnable);
        return true;
    }

    /// <summary>
    /// FindAll builds a new list, so callers may sort or change it.
    /// </summary>
    public List<MedalExcelEntity> GetAllEnableMedal() => GetList().FindAll(static medal => medal.IsEnable);
}

public enum MedalRarity
{
    /// <summary>
    /// The values start at 1, so a row without a rarity has 0, which is none of these.
    /// </summary>
    N = 1,
    R = 2,
    SR = 3,
    SSR = 4,
}
