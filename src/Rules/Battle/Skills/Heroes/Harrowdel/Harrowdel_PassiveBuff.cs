/*
 * Takes its behaviour from CardAttackPassiveBase, with HarrowdelAttackBuff as the stack.
 */
namespace ZarnGame;

public class Harrowdel_PassiveBuff(CardLevelExcelEntity levelRow) : CardAttackPassiveBase<HarrowdelAttackBuff>(levelRow);
