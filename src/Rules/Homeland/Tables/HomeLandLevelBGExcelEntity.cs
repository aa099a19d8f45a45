/*
 * Ties a homeland level to a mail; the level is also the row's ID, so the mail is found by level.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>The mail that a homeland level sends.</summary>
[ProtoContract]
public class HomeLandLevelBGExcelEntity : DataWithID<int>
{
    [ProtoMember(10)] public int Level { get; init; }
    [ProtoMember(20)] public string MailID { get; init; } = "";

    public override int ID => Level;
}

public sealed class HomeLandLevelBGExcelManager : ExcelManager<HomeLandLevelBGExcelManager, HomeLandLevelBGExcelEntity, int>;
