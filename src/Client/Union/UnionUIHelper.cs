/*
 * Turns player keys, portrait ids and union data into sprites, falling back to a default portrait
 * where an id has no row. The methods read the static Player state at each call and keep nothing
 * themselves, so a changed portrait or union shows as soon as a caller asks again. Overloads that
 * know a player's key ask IsSelf first, to take the player's own id from Player.playerDBEntity.
 */
using Engine;

namespace ZarnGame.Client;

/// <summary>Portraits and badges for rows of members and unions. The player is shown with their current portrait, not with a row's copy.</summary>
public sealed class UnionUIHelper
{
    private const string DefaultPortrait = "Vyx";

    public static UnionUIHelper Instance { get; } = new();

    public bool IsSelf(string? playerKey) => playerKey == Player.playerDBEntity?.PlayerKey;

    public bool IsMember(string playerKey) => GetUnionMemberData(playerKey) != null;

    /// <summary>
    /// Null both without a union and for a key that isn't among its members, so IsMember is false
    /// in both cases.
    /// </summary>
    public UnionMemberData? GetUnionMemberData(string playerKey) => Player.playerUnion?.unionMembers.GetValueOrDefault(playerKey);

    public int GetMyPortraitID() => Player.playerDBEntity?.PortraitID ?? 0;

    public int GetPortraitID(UnionMemberData member) => IsSelf(member.memberDBEntity?.MemberKey) ? GetMyPortraitID() : member.memberTinyData?.portraitID ?? 0;

    public Sprite GetUnionIcon(TinyUnionData union) => StaticDataGetter.LoadUnionBadge(union.IconName);

    /// <summary>An unknown id gives the default portrait.</summary>
    public Sprite GetPlayerIconByPortraitID(int portraitID) => ProfilePhotoExcelManager.Instance.GetDataByID(portraitID) is { } photo
        ? StaticDataGetter.LoadUIPortraitForPlayerProfile(photo.ImageFileName)
        : StaticDataGetter.LoadUIPortraitSizeM(DefaultPortrait);

    /// <summary>The face for rows and chat lines.</summary>
    public Sprite GetSmallPortrait(string playerKey, TinyPlayerData? player) => StaticDataGetter.LoadUIPortraitSizeM(
        ProfilePhotoExcelManager.Instance.GetDataByID(IsSelf(playerKey) ? GetMyPortraitID() : player?.portraitID ?? 0)?.MImageFileName ?? DefaultPortrait);

    /// <summary>
    /// There is no key here to recognise the player by, so the id in the data is used even for
    /// them; missing data counts as id 0.
    /// </summary>
    public Sprite GetPlayerIcon(TinyPlayerData? player) => GetPlayerIconByPortraitID(player?.portraitID ?? 0);

    public Sprite GetPlayerIcon(SmallPlayerData player) =>
        IsSelf(player.playerKey) ? GetPlayerIconByPortraitID(GetMyPortraitID()) : GetPlayerIcon(player.tinyData);

    public Sprite GetPlayerIcon(UnionMemberData member) => GetPlayerIconByPortraitID(GetPortraitID(member));
}
