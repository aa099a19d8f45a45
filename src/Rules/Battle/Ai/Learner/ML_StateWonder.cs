/*
 * Encodes a wonder as eleven integers: three flags for its index, two for its owner, five for its
 * type, then the level. An owner of -1 leaves both owner flags at 0.
 */
namespace ZarnGame;

public class ML_StateWonder : ML_DataBase
{
    public const int maxWonderIndex = 3;

    public int index;
    public int ownerPlayer = -1;
    public EWonderType wonderType = EWonderType.Empty;
    public int level;

    /// <summary>
    /// The type's flag follows its position among the enum's sorted values, not its number, so a
    /// new type can shift the others.
    /// </summary>
    public override List<int> GetMLEncode() =>
    [
        .. OneHot(index, maxWonderIndex), .. OneHot(ownerPlayer, 2),
        .. OneHot(GetLookUpDictionaryOfEnum<EWonderType>().GetValueOrDefault(wonderType, -1), 5), level,
    ];
}
