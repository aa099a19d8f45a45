/*
 * Declares a memberless common base type, usable only through classes derived from it.
 */
namespace Engine;

public abstract class EngineObject;
