/*
 * Each entry combines a list, a check type and a text parameter whose meaning depends on the check
 * type.
 */
using ProtoBuf;

namespace Morvia.Game.EntityData;

/// <summary>Who may log in, and who may not.</summary>
[ProtoContract]
public class WhiteAndBlackListDBEntity
{
    public int key { get; set; }
    /// <summary>
    /// Both enums start at 0, so an entry that sets neither is a blacklist entry for a country
    /// name.
    /// </summary>
    public EWhiteOrBlack whiteOrBlack { get; set; }
    public EWhiteAndBlackCheckType checkType { get; set; }
    public string parameter { get; set; } = "";
}

public enum EWhiteOrBlack
{
    BlackList = 0,
    WhiteList = 1,
    NoMatter = 2,
}

public enum EWhiteAndBlackCheckType
{
    CountryName = 0,
    MachineCode = 1,
    IPAddress = 2,
    PlayerKey = 3,
    LoginMethod = 4,
    LoginVersionEqualOrSmaller = 11,
    LoginVersionEqualOrLarger = 12,
}
