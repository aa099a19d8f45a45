/*
 * The common angel: AngelBuffBase under the key Angel, with nothing added.
 */
namespace ZarnGame;

public class GodAngelBuff(int casterIndex, int roundCount, DistanceStruct area, int healValue, int manaValue)
    : AngelBuffBase(EGodType.Angel, casterIndex, roundCount, area, healValue, manaValue);
