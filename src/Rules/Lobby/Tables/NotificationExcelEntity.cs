/*
 * Defines the notifications by a numeric id, with a type and an icon. The texts are not in the row
 * but are looked up by that id.
 */
using ProtoBuf;

namespace Morvia.Game.Entity;

/// <summary>A notification outside the game.</summary>
[ProtoContract]
public class NotificationExcelEntity : DataWithID<int>
{
    [ProtoMember(10)] public int id { get; init; }
    [ProtoMember(20)] public ENotificationType type { get; init; }
    [ProtoMember(30)] public string bigIconName { get; init; } = "";

    public override int ID => id;

    /// <summary>
    /// The id itself is the text key: notification 7 needs an entry "7" in both the title and the
    /// content category.
    /// </summary>
    public string title => Localizer.GetLocalization("NotificationTitleCategory", id.ToString());
    public string content => Localizer.GetLocalization("NotificationContentCategory", id.ToString());
}

public sealed class NotificationExcelManager : ExcelManager<NotificationExcelManager, NotificationExcelEntity, int>;

public enum ENotificationType
{
    None,
    ChestUnlocked,
    ForgetToUnlockChest,
    DailyFreeAvailable,
    MissionRefreshed,
    CallingBack,
}
