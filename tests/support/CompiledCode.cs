/*
 * Reads the IL of every method and constructor in the given assemblies and reports each member
 * that an instruction refers to. Uses gathers the methods, UsesIn resolves the tokens that Tokens
 * finds in a body, and Plain reduces generic members to their definitions so that they can be
 * compared. The sequences are lazy, so a body is read only when the caller reaches it.
 */
using System.Reflection;
using System.Reflection.Emit;

namespace Vornic.Tests;

/// <summary>Finds the fields and methods that compiled code uses. It doesn't find constants, because only their values are compiled.</summary>
static class CompiledCode
{
    public readonly record struct Use(MethodBase By, OpCode Code, MemberInfo Member)
    {
        /// <summary>
        /// Only direct stores count. Taking a field's address and writing through it doesn't.
        /// </summary>
        public bool Stores => Code == OpCodes.Stfld || Code == OpCodes.Stsfld;

        /// <summary>Whether this is the initialization of a field.</summary>
        public bool Initializes => Stores && By.IsConstructor && By.GetParameters().Length == 0 && Member.DeclaringType == By.DeclaringType;
    }

    /// <summary>
    /// Keyed by the signed 16-bit value, so two-byte codes have negative keys: ceq, 0xFE01, is
    /// -511.
    /// </summary>
    static readonly Dictionary<short, OpCode> codes = typeof(OpCodes)
        .GetFields()
        .Select(field => (OpCode)field.GetValue(null)!)
        .ToDictionary(code => code.Value);

    public static IEnumerable<Use> Uses(params IEnumerable<Assembly> assemblies)
    {
        // DeclaredOnly keeps an inherited method from being reported again for each derived type.
        const BindingFlags own = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static | BindingFlags.DeclaredOnly;
        return assemblies
            .SelectMany(assembly => assembly.GetTypes())
            .SelectMany(type => type.GetMethods(own).Cast<MethodBase>().Concat(type.GetConstructors(own)))
            .SelectMany(UsesIn);
    }

    static IEnumerable<Use> UsesIn(MethodBase method)
    {
        // Abstract and external methods have no body.
        if (method.GetMethodBody()?.GetILAsByteArray() is not { } body)
            yield break;
        // Tokens in generic code resolve only with the type arguments of their surroundings.
        // Constructors must not be asked for generic arguments, because that throws.
        var (ofType, ofMethod) = (method.DeclaringType!.GetGenericArguments(), method.IsGenericMethod ? method.GetGenericArguments() : []);
        // A method's reference to itself is left out, so recursion doesn't count as a use.
        foreach (var (code, token) in Tokens(body))
            if (Plain(method.Module.ResolveMember(token, ofType, ofMethod)!) is var member && member != method)
                yield return new(method, code, member);
    }

    /// <summary>The generic definition of a member, without type arguments.</summary>
    static MemberInfo Plain(MemberInfo member)
    {
        if (member is MethodInfo { IsGenericMethod: true } method)
            member = method.GetGenericMethodDefinition();
        // The token resolved without type arguments gives the definition, so List<int>.Add and
        // List<string>.Add both become List<T>.Add.
        return member.DeclaringType is { IsConstructedGenericType: true } ? member.Module.ResolveMember(member.MetadataToken)! : member;
    }

    static IEnumerable<(OpCode Code, int Token)> Tokens(byte[] body)
    {
        for (int at = 0; at < body.Length; )
        {
            short value = body[at++];
            var code = codes[value == 0xfe ? (short)(0xfe00 | body[at++]) : value];
            if (code.OperandType is OperandType.InlineField or OperandType.InlineMethod or OperandType.InlineTok or OperandType.InlineType)
                yield return (code, BitConverter.ToInt32(body, at));
            // The operand's size must be exact, or the next byte read wouldn't be an instruction.
            // A switch has a count and then four bytes per target, so three targets take 16 bytes.
            at += code.OperandType switch
            {
                OperandType.InlineNone => 0,
                OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
                OperandType.InlineVar => 2,
                OperandType.InlineI8 or OperandType.InlineR => 8,
                OperandType.InlineSwitch => 4 + 4 * BitConverter.ToInt32(body, at),
                _ => 4,
            };
        }
    }
}
